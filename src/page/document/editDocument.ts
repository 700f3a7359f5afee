/*
 * Finds the form in which a document can be changed and opens it. The approval type looks up an
 * opener, which first loads the details that form needs and then navigates there with them and a
 * refresh callback. Types that are not in the table skip this loading and go to the general bill
 * form, which gets the document as it is.
 */
import { editClaim } from '@/page/expense/editClaim'
import { ask, readErrors } from '@/screen/ask'
import type { Navigation } from '@/screen/navigation'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import type { Thunk } from '@/store/createAppStore'

/**
 * Takes the document's id, not its loaded data, because the opener reads its own details.
 */
type Opener = (id: Id, refreshDetail: () => void, screen: Pick<Screen, 'navigation'>) => Thunk

/**
 * Ties a loader to the form that understands its result: Detail is the same type in both, so a
 * mismatched pair does not compile.
 */
const reads =
  <Detail>(
    read: (path: string) => Promise<ApiReply<Detail>>,
    open: (to: Navigation, given: { detailData: Detail; refreshDetail: () => void }) => unknown,
  ): Opener =>
  (id, refreshDetail, { navigation }) =>
  () =>
    ask(() => read(`${id}/audit`), {
      ...readErrors,
      // The form opens only after a successful read; until then the user stays on the current
      // page.
      done: (detailData) => open(navigation, { detailData, refreshDetail }),
    })

/**
 * Older kinds of documents, by the type of their approval: each has a form of its own, which needs what its own loader
 * reads. Those without a form are changed nowhere.
 */
const ownForms: Record<string, Opener | null | undefined> = {
  [Constants.Progress_Business_Pay]: reads(
    (path) => Api.businessApproval(undefined, path),
    (to, given) => to.push('EditBusinessPay', { label: given.detailData.dealing.label ?? '', ...given }),
  ),
  [Constants.Progress_Purchase_Pay]: reads(
    (path) => Api.purchaseApprovalDetail(undefined, path),
    (to, given) => to.push('EditPurchasePay', given),
  ),
  [Constants.Progress_Receipt]: reads(
    (path) => Api.invoiceApprovalDetail(undefined, path),
    (to, given) => to.push('EditMiltipleInvoice', given),
  ),
  [Constants.Progress_VERIFY]: reads(
    (path) => Api.getWriteDetail(undefined, path),
    (to, given) => to.push('EidtWriteOff', given),
  ),
  [Constants.Progress_EXPENSE]: reads(
    (path) => Api.getExpenseDetail(undefined, path),
    (navigation, { detailData, refreshDetail }) => editClaim(detailData, { navigation }, refreshDetail),
  ),
  [Constants.Progress_BILLING]: reads(
    (path) => Api.getBillingDetail(undefined, path),
    (to, given) => to.push('EditBilling', given),
  ),
  [Constants.Progress_Contract_Pay]: null,
  [Constants.Progress_Contract_Plan]: null,
  [Constants.Progress_Purchase_Plan]: null,
  [Constants.Progress_COMMON]: null,
}

/**
 * Has three outcomes: an opener, null for a type that has no form, and undefined for a type the
 * table does not list.
 */
const formOf = ({ process }: TradeInstance) => ownForms[process?.type ?? '']

/**
 * Compares with null strictly, because undefined means the general form and counts as having one.
 */
export const hasForm = (billData: TradeInstance) => formOf(billData) !== null

/** Opens the form in which a document is changed that came back. */
export function editDocument(
  billData: TradeInstance,
  refreshList: () => void,
  screen: Pick<Screen, 'navigation' | 'dispatch'>,
) {
  // Null and undefined both end in the general form here, so hasForm has to be asked before this
  // is called.
  const open = formOf(billData)
  if (open) screen.dispatch(open(billData.id, refreshList, screen))
  else screen.navigation.push(billData.type === 'BOTH' ? 'EditTransferBill' : 'EditBill', { billData, refreshList })
}
