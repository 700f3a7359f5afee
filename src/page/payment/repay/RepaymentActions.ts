/*
 * Files, opens, closes and confirms repayments. Submissions go through submitOnce together with a
 * place, which tells how to find out from the service whether an earlier attempt took effect and
 * what to refresh. Closing and confirming share decide, which ends in decided when the outcome is
 * known: there the page gets the new detail and the other pages hear of it through device events.
 */
import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { ask, noErrors } from '@/screen/ask'
import { newest, submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { RepaymentDetailData } from '@/service/endpoints/repaymentApi'
import type { CashAccount } from '@/service/endpoints/userApi'
import { deviceEvents } from '@/service/events'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

const repaymentErrors = { failed: '请求出错，稍后重试', fault: Constants.Net_Err }

/**
 * The part of the form page that createRepayment itself uses: the remark as typed, and the popup
 * it opens on success.
 */
interface RepaymentForm {
  state: { remark: string }
  repaymentNotice: { show(): void }
}

interface Repaid {
  id?: Id
  /** There for a whole payment. */
  dealing?: object
}

/** What has come back of the payment, or of the entry of a document. */
async function repaymentsOf(sheetId: Id | undefined, entry?: Repaid) {
  // A whole payment is read by its own id, while an entry has to be looked up among the items of
  // its document.
  const repaid = entry?.dealing
    ? (await Api.businessApproval(undefined, `${sheetId}/audit`)).data
    : (await Api.getTradeInstanceDetail(undefined, sheetId)).data?.items?.find(({ id }) => id === entry?.id)
  // A record that isn't found must not pass for one without repayments, since that would look like
  // proof that nothing was filed. It is thrown as a transport failure; only a record that was
  // found may yield an empty list.
  if (!repaid) throw new TransportFailure('unreadable')
  return { data: { list: repaid.repayments ?? [] } }
}

/** Files a repayment of a document, or of one of its entries. */
export const createRepayment =
  (
    typed: string,
    sheetId: Id | undefined,
    entry: Repaid | undefined,
    files: readonly UploadItem[],
    form: RepaymentForm,
  ): Thunk =>
  async () => {
    const amount = toDecimal2(typed)
    const documents = files.map(({ response }) => toAttachment(response))
    // Serves twice: it is sent as the only item of the body, and the watch below compares the
    // repayments on the service with it by amount.
    const item = {
      amount,
      documents,
      items: [{ amount }],
      sheetItemId: entry?.id,
      remark: form.state.remark,
      type: 'MONEY',
    }
    const body = { sheetId: sheetId ?? '', items: [item] }
    // Used after a plain success and as the refresh of the place, so the same pages reload either
    // way.
    const tellPages = () => {
      deviceEvents.emit('Notify_Refresh_Billing_Detail')
      deviceEvents.emit('Repayment_New')
    }
    const place = {
      name: '还款记录',
      records: [body.sheetId],
      watch: newest(
        () => repaymentsOf(sheetId, entry),
        (repayment) => isLike(repayment, item, 'amount'),
      ),
      refresh: tellPages,
    }
    return ask(() => submitOnce(form, place, Api.createRepayment, body), {
      ...repaymentErrors,
      done() {
        form.repaymentNotice.show()
        tellPages()
      },
    })
  }

/** Opens a repayment; `index` is its place among the others of the same money. */
export const getRepaymentDetail =
  (id: Id, index: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.repaymentDetail(undefined, `${id}/v2`), {
      ...repaymentErrors,
      // A reply without data opens nothing; its message is shown, or the fixed text if it has
      // none.
      done(detailData, msg) {
        if (detailData) navigation.push('RepaymentDetail', { detailData, index })
        else Tool.showToast(msg || '未查询到相关数据')
      },
    })

type RepaymentPage = Pick<
  Screen<{ detailData: RepaymentDetailData; index?: number; companyData?: CashAccount[] }>,
  'state' | 'setState'
>

/** Shows that the repayment was confirmed or closed, and tells the pages on which it stands. */
function decided({ state, setState }: RepaymentPage, detailData: RepaymentDetailData) {
  // Id and status come from the detail passed in, not from the state, which may still hold the old
  // one. Repayment_New goes out only for a confirmed repayment, the other two events for a closed
  // one too. With index 2 and a repayment 7 that was closed, the pages hear { id: 7, status:
  // 'CLOSED', index: 2 }.
  const { id, status } = detailData.repayment
  setState({ detailData })
  if (status === Constants.Repayment_Done) deviceEvents.emit('Repayment_New')
  deviceEvents.emit('Repayment_Status_Changed', { id, status, index: state.index })
  deviceEvents.emit('Notify_Refresh_Billing_Detail')
}

interface Decision {
  status: string
  text: string
  /** Whether it was decided just so, not in another way by a colleague. */
  isSame?(detail: RepaymentDetailData): boolean
}

/**
 * Sends a decision and brings the page in line with the service, whatever comes of it. `sent` is
 * passed on to the operation as it is, and its type ties the arguments to that operation.
 */
async function decide<Sent extends unknown[]>(
  id: Id,
  screen: RepaymentPage,
  { status, text, isSame = () => true }: Decision,
  operation: (...sent: Sent) => Promise<ApiReply>,
  ...sent: Sent
) {
  const read = () => Api.repaymentDetail(undefined, `${id}/v2`)
  // The status alone may not be enough: isSame can demand more, as confirming does with the
  // account.
  const isSo = async () => {
    const { data } = await read()
    return !!data && data.repayment.status === status && isSame(data)
  }
  // Somebody else may have decided meanwhile, or the user before the answer got lost.
  const readAnew = () =>
    ask(read, {
      ...noErrors,
      hud: false,
      // A repayment that still waits leaves page and events untouched, so the user can decide
      // again.
      done(detail) {
        if (detail && detail.repayment.status !== Constants.Repayment_Dealing) decided(screen, detail)
      },
    })
  const place = { name: '还款详情', records: [id], watch: whether(isSo), refresh: () => void readAnew() }
  const outcome = await ask(() => submitOnce(screen, place, operation, ...sent), {
    ...repaymentErrors,
    // Success needs no second read: the detail held now is taken over with just its status
    // replaced.
    done() {
      Tool.showToast(text)
      const { detailData } = screen.state
      decided(screen, { ...detailData, repayment: { ...detailData.repayment, status } })
    },
  })
  // After a refusal or a lost answer the page may be out of date, so the real state is fetched.
  if (outcome !== 'done') await readAnew()
}

export const closeRepayment =
  (id: Id, screen: RepaymentPage): Thunk =>
  () => {
    // Without isSame, a repayment found closed counts as closed by this request, whoever did it.
    const closed = { status: Constants.Repayment_Closed, text: '还款已关闭' }
    return decide(id, screen, closed, Api.closeRepayment, undefined, `${id}/close/v2`)
  }

/** The money has come in on that account. */
export const confirmRepayment =
  (repaymentId: Id, accountId: Id, screen: RepaymentPage): Thunk =>
  () => {
    // The order names its account by name, not by id, so the name is looked up in the loaded
    // accounts. If the account isn't among them, isSame is false and a repayment found done is not
    // taken for this confirmation.
    const account = screen.state.companyData?.find(({ id }) => id === accountId)
    const confirmed = {
      status: Constants.Repayment_Done,
      text: '还款已确认',
      isSame: ({ order }: RepaymentDetailData) => !!account && order?.cashAccount === account.name,
    }
    return decide(repaymentId, screen, confirmed, Api.confirmRepayment, { accountId, repaymentId })
  }
