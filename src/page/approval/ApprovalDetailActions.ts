import type { ReasonGridModalHandle } from '@/component/popup/ReasonGridModal'
import { ask } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { deciding } from './ApprovalActions'
import type { ApprovalDetailParams } from './routes'

interface Opener {
  navigation: Pick<Screen['navigation'], 'push'>
}
const opening = { ...deciding, needsData: true }

const readPayment = (id: number) => Api.businessApproval(undefined, `${id}/audit`)
const readPurchase = (id: number) => Api.purchaseApprovalDetail(undefined, `${id}/audit`)
const readStamp = (id: number) => Api.stampApprovalDetail(undefined, `${id}/audit`)

/** Reads a document with its approval, then opens its page. */
const opens =
  <Detail extends AuditedDetail>(
    read: (id: number) => Promise<ApiReply<Detail>>,
    open: (navigation: Opener['navigation'], params: ApprovalDetailParams<Detail>) => void,
  ) =>
  (id: number, type: string, navTitle: string, { navigation }: Opener): Thunk =>
  () =>
    ask(() => read(id), {
      ...opening,
      done: (approvalDetail) => open(navigation, { type, navTitle, approvalDetail }),
    })

export const getBusinessApproval = opens(readPayment, (navigation, params) =>
  navigation.push('BusinessApprovalDetail', params),
)
export const getPurchaseApproval = opens(readPurchase, (navigation, params) =>
  navigation.push('PurchaseApprovalDetail', params),
)
export const getStampApproval = opens(readStamp, (navigation, params) => navigation.push('StampApprovalDetail', params))

/** Opens a run of any kind by itself. */
export const getApprovalDetail =
  (runId: number, type: string, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.approvalDetail(undefined, runId), {
      ...opening,
      done: (approvalDetail) => navigation.push('ApprovalDetail', { type, approvalDetail }),
    })

/** Opens the course of a run alone. */
export const getApprovalData =
  (runId: number, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.approvalDetail(undefined, runId), {
      hud: false,
      failed: '获取数据失败',
      done: (approvalData, msg) =>
        approvalData ? navigation.push('ApprovalSinglePage', { approvalData }) : Tool.showToast(msg || '获取数据失败'),
    })

interface Reason {
  name: string
  checked: boolean
}

/** Offers the reasons for which money may be asked, with the present one marked. */
export const getBusinessReason =
  (current: string, { businessReason }: { businessReason: ReasonGridModalHandle<Reason> }): Thunk =>
  () =>
    ask(() => Api.businessReason(), {
      toast: Tool.showErrorToast,
      fault: '网络错误',
      done(reasons) {
        if (reasons?.length) businessReason.show(reasons.map((name) => ({ name, checked: name === current })))
      },
    })

type Read = (documentId: number) => Promise<ApiReply<AuditedDetail>>

/** How a document of each kind is read again; the other kinds are not. */
const reads: Record<string, Read | undefined> = {
  [Constants.Progress_Business_Pay]: readPayment,
  [Constants.Progress_Purchase_Pay]: readPurchase,
  [Constants.Progress_STAMP]: readStamp,
  [Constants.Progress_Receipt]: (id) => Api.invoiceApprovalDetail(undefined, `${id}/audit`),
  [Constants.Progress_Contract_Pay]: (id) => Api.getContractPayApprovalDetail(undefined, `${id}/auditv3`),
  [Constants.Progress_Contract_New]: (id) => Api.getContractApprovalDetail(undefined, `${id}/audit`),
  [Constants.Progress_VERIFY]: (id) => Api.getWriteDetail(undefined, `${id}/audit`),
  [Constants.Progress_BILLING]: (id) => Api.getBillingDetail(undefined, `${id}/audit`),
  [Constants.Progress_EXPENSE]: (id) => Api.getExpenseDetail(undefined, `${id}/audit`),
}

/** Something happened to an approval elsewhere: pages that show its document take it anew. */
export const updateApprovalProgress =
  ({ processType, objectId }: { processType: string; objectId: number }): Thunk =>
  () => {
    const isNewest = overtake(reads, `${processType} ${objectId}`)
    return reads[processType]?.(objectId).then(
      ({ data }) => data && isNewest() && deviceEvents.emit('Notify_Approval_Process', data),
      () => {},
    )
  }
