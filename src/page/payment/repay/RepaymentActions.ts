import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { fileOnce } from '@/page/approval/form/fileOnce'
import { ask, noErrors } from '@/screen/ask'
import { sendOnce } from '@/screen/sendOnce'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import type { RepaymentDetailData } from '@/service/endpoints/repaymentApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

const repaymentErrors = { failed: '请求出错，稍后重试', fault: Constants.Net_Err }

interface RepaymentForm {
  state: { remark: string }
  repaymentNotice: { show(): void }
}

interface Repaid {
  id?: number
  /** There for a whole payment. */
  dealing?: object
}

/** How many repayments of it there are. */
async function repaymentsOf(sheetId: number | undefined, entry?: Repaid) {
  if (entry?.dealing) return (await Api.businessApproval(undefined, `${sheetId}/audit`)).data.repayments?.length
  const { data } = await Api.getTradeInstanceDetail(undefined, sheetId)
  return data?.items?.find(({ id }) => id === entry?.id)?.repayments?.length
}

/** Files a repayment of a document, or of one of its entries. */
export const createRepayment =
  (
    typed: string,
    sheetId: number | undefined,
    entry: Repaid | undefined,
    files: readonly UploadItem[],
    form: RepaymentForm,
  ): Thunk =>
  () => {
    const amount = ComputeUtils.toDecimal2(typed)
    const documents = files.map(({ response }) => toAttachment(response))
    const item = {
      amount,
      documents,
      items: [{ amount }],
      sheetItemId: entry?.id,
      remark: form.state.remark,
      type: 'MONEY',
    }
    const send = () => Api.createRepayment({ sheetId: sheetId ?? '', items: [item] })
    return ask(() => fileOnce(form, send, () => repaymentsOf(sheetId, entry)), {
      ...repaymentErrors,
      done() {
        form.repaymentNotice.show()
        deviceEvents.emit('Notify_Refresh_Billing_Detail')
        deviceEvents.emit('Repayment_New')
      },
    })
  }

/** Opens a repayment; `index` is its place among the others of the same money. */
export const getRepaymentDetail =
  (id: number, index: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.repaymentDetail(undefined, `${id}/v2`), {
      ...repaymentErrors,
      done(detailData, msg) {
        if (detailData) navigation.push('RepaymentDetail', { detailData, index })
        else Tool.showToast(msg || '未查询到相关数据')
      },
    })

type RepaymentPage = Pick<Screen<{ detailData: RepaymentDetailData; index?: number }>, 'state' | 'setState'>

/** Shows that the repayment was confirmed or closed, and tells the pages on which it stands. */
function decided({ state, setState }: RepaymentPage, detailData: RepaymentDetailData) {
  const { id, status } = detailData.repayment
  setState({ detailData })
  if (status === Constants.Repayment_Done) deviceEvents.emit('Repayment_New')
  deviceEvents.emit('Repayment_Status_Changed', { id, status, index: state.index })
  deviceEvents.emit('Notify_Refresh_Billing_Detail')
}

const decide =
  (id: number, send: () => Promise<ApiReply>, status: string, text: string, screen: RepaymentPage): Thunk =>
  async () => {
    const read = () => Api.repaymentDetail(undefined, `${id}/v2`)
    const hasArrived = async () => (await read()).data?.repayment.status === status
    const outcome = await ask(() => sendOnce(screen, send, hasArrived), {
      ...repaymentErrors,
      done() {
        Tool.showToast(text)
        const { detailData } = screen.state
        decided(screen, { ...detailData, repayment: { ...detailData.repayment, status } })
      },
    })
    if (outcome !== 'refused') return
    // Somebody else may have decided meanwhile.
    await ask(read, {
      ...noErrors,
      hud: false,
      done(detail) {
        if (detail && detail.repayment.status !== Constants.Repayment_Dealing) decided(screen, detail)
      },
    })
  }

export const closeRepayment = (id: number, screen: RepaymentPage) =>
  decide(id, () => Api.closeRepayment(undefined, `${id}/close/v2`), Constants.Repayment_Closed, '还款已关闭', screen)

/** The money has come in on that account. */
export const confirmRepayment = (repaymentId: number, accountId: number, screen: RepaymentPage) =>
  decide(
    repaymentId,
    () => Api.confirmRepayment({ accountId, repaymentId }),
    Constants.Repayment_Done,
    '还款已确认',
    screen,
  )
