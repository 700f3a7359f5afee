import { saveBody } from '@/page/receipt/invoiceBody'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { Thunk } from '@/store/createAppStore'
import type { BillPage } from './billForm'

/**
 * Invoices that were read from a photo and never saved have no id, and the service takes ids alone: they go into the
 * folder first. Answers whether all of them have one now.
 */
export const storeInvoices =
  (screen: Pick<BillPage, 'state' | 'setState'>): Thunk<Promise<boolean>> =>
  async () => {
    const isFresh = ({ id, deleted }: { id?: Id; deleted?: boolean }) => !id && !deleted
    const fresh = screen.state.entries.flatMap(({ invoices }) => invoices.filter(isFresh))
    if (!fresh.length) return true
    let isStored = false
    await ask(() => Api.createMineReceipt(fresh.map(saveBody)), {
      needsData: '返回数据异常',
      done(stored) {
        const ids = new Map(fresh.map((invoice, index) => [invoice, stored?.[index]?.id]))
        screen.setState({
          entries: screen.state.entries.map((entry) => ({
            ...entry,
            invoices: entry.invoices.map((invoice) => ({ ...invoice, id: invoice.id ?? ids.get(invoice) })),
          })),
        })
        isStored = true
      },
    })
    return isStored
  }
