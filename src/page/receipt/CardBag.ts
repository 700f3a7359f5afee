import { ask } from '@/screen/ask'
import { outerNavigation } from '@/screen/navigation'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import type { Events } from '@/service/events'
import { weChatInvoices } from '@/service/weChat'
import { fromCard } from './cardInvoice'
import { checkFolderReceiptBatch } from './InvoiceFolderActions'

type Page = Pick<Screen, 'dispatch' | 'isGone'>

let pages: Page[] = []
let isHearing = false

/** Takes invoices from WeChat's card bag. */
export const CardBag = {
  /** From now on this page hears of them, as long as it is open. */
  addCardListener(page: Page) {
    pages = [...pages.filter(({ isGone }) => !isGone), page]
    if (!isHearing) deviceEvents.listen('KWeChatCardBag', take)
    isHearing = true
  },

  /** Fetches the invoices that the user has chosen, and has them checked. */
  requestInvoicesInfo: (
    { data, routeName, isContinueAdd }: Events['KWeChatCardBag'],
    { dispatch }: Pick<Page, 'dispatch'>,
  ) =>
    ask(() => weChatInvoices(data), {
      fault: '返回数据异常',
      done(cards) {
        if (!cards.length) return
        const source = Constants.Invoice_Source_WECHAT
        const enterer = { navigation: outerNavigation }
        return dispatch(checkFolderReceiptBatch(cards.map(fromCard), routeName, isContinueAdd, source, enterer))
      },
    }),
}

function take(event: Events['KWeChatCardBag']) {
  const page = pages.findLast(({ isGone }) => !isGone)
  if (page) void CardBag.requestInvoicesInfo(event, page)
}
