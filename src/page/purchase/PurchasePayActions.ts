import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

/** Reads a purchase payment, then opens its page. */
export const getPurchasePayDetail =
  (id: number, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.purchaseApprovalDetail(undefined, `${id}/audit`), {
      ...reading,
      done: (approvalDetail) =>
        navigation.push('PurchasePayDetail', { type, navTitle, progressId: id, approvalDetail }),
    })
