/*
 * Maps the type of an approval run to a function that opens the document behind it, either by
 * pushing a page with the document's id or by dispatching an action that is handed the screen.
 * `openDocumentOf` looks up the run's `type` in the table and passes on `objectId`, the screen and
 * the run itself. For a type without an entry the optional call does nothing, so callers need no
 * check beforehand.
 */
import { getContracDetail } from '@/page/contract/ContractActions'
import { getPurchasePayDetail } from '@/page/purchase/PurchasePayActions'
import { getStampDetail } from '@/page/stamp/StampActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

type Opener = Pick<Screen, 'navigation' | 'dispatch' | 'state'>

/** The page of each kind of document; it reads the document by itself. */
const pages: Record<string, ((id: number, screen: Opener, run: ApprovalProcess) => void) | undefined> = {
  // Runs of this kind lead to three pages, told apart by the run's `object`. Only an empty
  // `object` leads to the business payment itself; a value that is neither empty nor one of the
  // two labels opens nothing.
  [Constants.Progress_Business_Pay](businessPayId, { navigation }, { object }) {
    const seen = { businessPayId, isEdit: false, noProgress: true }
    if (object === Constants.Label_Receive) navigation.push('ReceiveDetail', seen)
    else if (object === Constants.Label_Borrow) navigation.push('BorrowDetail', seen)
    else if (!object) navigation.push('BusinessPayDetail', { businessPayId, noProgress: true })
  },
  // Given the whole screen and not just its navigation, because the action is dispatched and does
  // the opening itself.
  [Constants.Progress_Purchase_Pay]: (id, screen) =>
    screen.dispatch(getPurchasePayDetail(id, Constants.Approval_Other, '', screen)),
  [Constants.Progress_Contract_Pay]: (contractPayId, { navigation }) =>
    navigation.push('ContractPayDetail', { contractPayId, noProgress: true }),
  // The same `objectId` travels under a different parameter name for each page, so a new entry has
  // to use the name its page reads.
  [Constants.Progress_Purchase_Plan]: (purchaseBudgetId, { navigation }) =>
    navigation.push('PurchaseBudgetDetail', { purchaseBudgetId }),
  [Constants.Progress_Contract_Plan]: (contractBudgetId, { navigation }) =>
    navigation.push('ContractBudgetDetail', { contractBudgetId }),
  [Constants.Progress_Receipt]: (invoiceBudgetId, { navigation }) =>
    navigation.push('InvoiceBudgetDetail', { invoiceBudgetId }),
  [Constants.Progress_Contract_New]: (id, screen) =>
    screen.dispatch(getContracDetail(id, Constants.Approval_Other, '', false, screen)),
  [Constants.Progress_COMMON]: (commonAuditId, { navigation }) =>
    navigation.push('CommonAuditDetail', { commonAuditId }),
  [Constants.Progress_STAMP]: (id, screen) => screen.dispatch(getStampDetail(id, screen)),
}

/** Opens the document that a run is about. Some kinds have no page. */
export const openDocumentOf = (run: ApprovalProcess, screen: Opener) => pages[run.type]?.(run.objectId, screen, run)
