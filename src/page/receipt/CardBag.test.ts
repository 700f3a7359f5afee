/*
 * Tests how cards from WeChat become invoices, first the conversion alone and then the whole
 * import. The import runs from the device event through the real listener and a real store, while
 * the network, the check by the service and the navigation are replaced. The listeners live in the
 * module `CardBag` and so last from one test to the next.
 */
import { outerNavigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { CardBag } from './CardBag'
import { fromCard } from './cardInvoice'

jest.mock('@/service/log')

// The beginning of a name doesn't settle its type: two names start with 机动车, yet one is OTHER and
// the other PASSENGERCAR. An unknown name falls back to OTHER.
test.each([
  ['增值税电子专用发票', 'DEDICATED'],
  ['增值税电子普通发票', 'GENERAL'],
  ['增值税普通发票（卷票）', 'ROLL'],
  ['定额出租车发票', 'TAXI'],
  ['机动车销售统一发票', 'OTHER'],
  ['机动车客运发票', 'PASSENGERCAR'],
  ['别的', 'OTHER'],
])('%s is an invoice of the type %s', (type, kind) => {
  expect(fromCard({ type, user_info: {} }).type).toBe(kind)
})

test('amounts come in fen, times in seconds; what is missing or nothing is an empty text', () => {
  // 12,345 fen are 123.45 yuan, and the seconds are multiplied by 1000. The card's `payee` wins
  // over `seller_name`, and a tax of 0 turns into an empty text.
  const user_info = { fee: 12_345, tax: 0, billing_time: 1_700_000_000, seller_name: '别人', title: '恒宇', info: [{}] }
  expect(fromCard({ type: '出租车', payee: '盛达', user_info })).toMatchObject({
    total: 123.45,
    taxAmount: '',
    billDate: 1_700_000_000_000,
    number: '',
    buyer: '恒宇',
    seller: '盛达',
    source: 'WECHAT_CARD',
    invoiceStatus: 'NORMAL',
    abandoned: false,
    items: [{}],
    documents: [],
  })
})

describe('the import', () => {
  const card = { type: '出租车发票', user_info: { fee: 4250 } }
  const check = jest.spyOn(Api, 'checkFolderReceiptBatch')
  const toast = jest.spyOn(Tool, 'showToast')
  const asked = jest.fn()
  let reply: object
  const push = jest.spyOn(outerNavigation, 'push').mockImplementation()
  // The spy passes each action on to a real store, so the thunk runs and the check is reached.
  const home = () => ({ isGone: false, dispatch: jest.fn(createAppStore().dispatch) })
  const [first, second, closed] = [home(), home(), home()]

  beforeAll(() => {
    session.wx_access_token = 'token-1'
    globalThis.fetch = async (address, request) => {
      // The base only lets a relative address be parsed; just the query and the body are compared.
      asked(new URL(String(address), 'http://we.chat').search, JSON.parse(String(request?.body)))
      return new Response(JSON.stringify(reply))
    }
    for (const page of [first, second, closed]) CardBag.addCardListener(page as never)
    // Closed only after it was added, so it is the last listener and has to be skipped when the
    // event arrives.
    closed.isGone = true
  })
  beforeEach(() => {
    // Clears the recorded calls but keeps the implementations, so `push` stays replaced for all
    // tests.
    jest.clearAllMocks()
    check.mockResolvedValue({ code: 200, data: [{ type: 'TAXI' }] })
  })
  const choose = async (routeName: string, isContinueAdd = false) => {
    deviceEvents.emit('KWeChatCardBag', { data: [{ card_id: 'c' }], routeName, isContinueAdd })
    // Emitting returns no promise of the import, so the test waits for it to run through.
    await new Promise((done) => setTimeout(done, 20))
  }

  test('goes once through the home page that came last and is still open', async () => {
    reply = { errcode: 0, item_list: [card] }
    await choose('MineReceipt')
    expect(asked.mock.calls).toEqual([['?access_token=token-1', { item_list: [{ card_id: 'c' }] }]])
    expect(check).toHaveBeenCalledWith([expect.objectContaining({ total: 42.5, source: 'WECHAT_CARD' })])
    expect(push.mock.calls).toEqual([['ReceiptAddList', { receiptList: [{ type: 'TAXI' }], routeName: 'MineReceipt' }]])
    expect([first, second, closed].map(({ dispatch }) => dispatch.mock.calls.length)).toEqual([0, 1, 0])
    // When adding continues, the invoices are checked again but no second page opens: two checks,
    // still one push.
    await choose('MineReceipt', true)
    expect(check).toHaveBeenCalledTimes(2)
    expect(push).toHaveBeenCalledTimes(1)
  })

  // The ticket in the last case lacks `user_info`. Conversion happens before the check, so one
  // unreadable card holds back the good one as well.
  test.each([
    ['nothing was chosen', { errcode: 0, item_list: [] }, []],
    ['WeChat refuses', { errcode: 40001, errmsg: 'expired' }, []],
    ['one of them cannot be read', { item_list: [card, { type: '火车票' }] }, [['返回数据异常']]],
  ])('checks nothing when %s', async (_case, answer, told) => {
    reply = answer
    await choose('Home')
    expect(check).not.toHaveBeenCalled()
    expect(toast.mock.calls).toEqual(told)
  })
})
