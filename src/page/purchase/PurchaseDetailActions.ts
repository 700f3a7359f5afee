/*
 * Reads one purchase, either to open its page or to renew a page that is open. Both thunks make
 * the same request and share their error handling; they differ only in where the reply goes, into
 * the params of a new page or into the state of the present one.
 */
import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { PurchaseDetailData } from '@/service/endpoints/businessApi'
import type { Thunk } from '@/store/createAppStore'

/**
 * An id of 7 asks for "7/audit".
 */
export const readPurchase = (id: Id) => Api.purchaseApprovalDetail(undefined, `${id}/audit`)

/** Reads a purchase payment, then opens its page. */
export const getPurchasePayDetail =
  (id: Id, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => readPurchase(id), {
      ...readErrors,
      // The page is pushed only once the reply is there, so it starts with its data, and a failed
      // read opens nothing.
      done: (approvalDetail) =>
        navigation.push('PurchasePayDetail', { type, navTitle, progressId: id, approvalDetail }),
    })

/** Reads the purchase anew that a page shows. */
export const refreshPurchasePayDetail =
  (id: Id, screen: Pick<Screen<{ approvalDetail: PurchaseDetailData }>, 'setState'>): Thunk =>
  () =>
    ask(() => readPurchase(id), { ...readErrors, done: (approvalDetail) => screen.setState({ approvalDetail }) })
