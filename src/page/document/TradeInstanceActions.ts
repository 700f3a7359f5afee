import { decisionErrors } from '@/page/approval/ApprovalActions'
import { ask } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import { grows, submitOnce } from '@/screen/submitOnce'
import { isUnseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { deviceEvents } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'
import type { DocumentRoutes, InvoicePayee, PayeeCandidate } from './routes'

export interface BillState {
  /** None before the first answer, nor when that one failed. */
  billData: TradeInstance | null
  isloading: boolean
}

/**
 * Brings a document onto its page. One that is there already stays until another one has come. Of several replies the
 * one that was asked for last counts: an older one may still tell of an approval that has ended.
 */
const loads =
  (read: (id: Id) => Promise<ApiReply<TradeInstance | null>>) =>
  (id: Id, screen: Pick<Screen<BillState>, 'setState'>): Thunk =>
  async () => {
    const isNewest = overtake(screen)
    if (!isUnseen()) screen.setState({ isloading: true })
    await ask(() => read(id), {
      ...decisionErrors,
      done(billData) {
        if (billData && isNewest()) screen.setState({ billData })
      },
    })
    if (isNewest()) screen.setState({ isloading: false })
  }

export const getTradeInstanceDetail = loads((id) => Api.getTradeInstanceDetail(undefined, id))
/** The same document, found by its order. */
export const getTradeInstanceOrderDetail = loads((orderId) => Api.getTradeInstanceOrderDetail(undefined, orderId))

/** Writes invoices off against an entry of a document, once: it has happened when the entry shows them. */
export const writeoffMineBill =
  (
    sheetId: Id,
    sheetItemId: Id,
    invoiceIds: Id[],
    screen: { submitSucMenu?: { show(text: string): void } },
    told = '提交成功',
  ): Thunk =>
  () => {
    const refresh = () => {
      deviceEvents.emit('Notify_Refresh_Receipt_Folder')
      deviceEvents.emit('Notify_Refresh_Billing_Detail')
    }
    const place = {
      name: '我的单据',
      records: [sheetItemId],
      watch: grows(async () => {
        const { data } = await Api.getTradeInstanceDetail(undefined, sheetId)
        return data?.items?.find(({ id }) => id === sheetItemId)?.invoices?.length ?? 0
      }),
      refresh,
    }
    return ask(() => submitOnce(screen, place, Api.writeoffMineBill, { sheetId, sheetItemId, invoiceIds }), {
      ...decisionErrors,
      done() {
        refresh()
        screen.submitSucMenu?.show(told)
      },
    })
  }

/** Keeps the seller of an invoice as a counterparty, and hands him over as a payee. */
export const saveContactBuyer =
  (
    { index, ...seller }: PayeeCandidate & Pick<InvoicePayee, 'index'>,
    screen: Pick<Screen<object, DocumentRoutes['CompletPayInfo']>, 'navigation' | 'params'>,
  ): Thunk =>
  () =>
    ask(() => Api.saveContactBuyer(seller), {
      done(buyer) {
        if (!buyer) return
        const [kept] = buyer.bankAccounts ?? []
        const { bank = '', subBranch: branch = '', province = '', city = '' } = kept ?? {}
        const payee = {
          client: buyer.link.name,
          clientId: buyer.link.id,
          index,
          // Where the service finds no account in the text, the text itself has to do.
          account: kept?.accountNo || seller.account,
          bank,
          branch,
          province,
          city,
        }
        screen.params.setPayeeInfo?.(payee, screen)
      },
    })
