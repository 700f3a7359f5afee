import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

/** Reads a charge-up bill, then opens its page. `isHideBtn` keeps it from offering to make the order at once. */
export const getBillingDetail =
  (id: number, isHideBtn: boolean, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.getBillingDetail(undefined, `${id}/audit`), {
      ...reading,
      done: (billingDetail) => navigation.push('BillingDetail', { billingDetail, isHideBtn }),
    })
