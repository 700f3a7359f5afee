/*
 * Tests the dictionary thunks, and the one for accounting sets, through a real store. Replies are
 * put in at the lowest level, sendRequest for the service and fetch for WeChat, so the code
 * between a thunk and its request runs too. Screens and menus are plain objects with mocks, on
 * which the tests check what the thunks handed over.
 */
import { WeixinCardBag } from '@/platform/vendorKits'
import { HttpClient } from '@/service/HttpClient'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { getDatasetList } from '../form/DatasetActions'
import { getSubBankList, getWXAccesstoken } from './DictionaryActions'

/**
 * All tests share this store, so what one of them leaves in its state is still there for the next.
 */
const { dispatch, getState } = createAppStore()
const sent = jest.spyOn(HttpClient, 'sendRequest')
const toast = jest.spyOn(Tool, 'showToast')
const cardBag = jest.spyOn(WeixinCardBag, 'openWXInvoicePage').mockImplementation(() => {})
/**
 * Keeps the output quiet and records it, so that a test can search what was logged.
 */
const printed = jest.spyOn(console, 'log').mockImplementation(() => {})
/**
 * Holds for one request. Two calls in a row answer two requests in that order.
 */
const answer = (data: unknown) => sent.mockResolvedValueOnce({ code: 200, data })
// Forgets the recorded calls but keeps the mock implementations, so the card bag and the log stay
// replaced in all tests.
beforeEach(() => jest.clearAllMocks())

test('a branch that was picked goes to the form, which then finds out whether it is complete', async () => {
  const bank = { id: 12, bank: '杭州银行' }
  const subBank = { id: 5, bankBranch: '城西支行' }
  const screen = {
    state: { name: '丁浩', account: '6222', bank },
    setState: jest.fn(),
    navigation: { navigate: jest.fn() },
    enableSubmit: jest.fn(),
  }
  // Even an empty list of branches must open the search page.
  answer([])
  await dispatch(getSubBankList(12, 34, screen))
  expect(sent).toHaveBeenCalledWith('/v1/dictionary/bank/12/branch/34', 'GET', undefined, undefined)
  // No page is really opened. The test takes the callback out of the route's params and calls it
  // as the page would.
  const [route, { subBankList, selectSubBank }] = screen.navigation.navigate.mock.lastCall
  expect([route, subBankList]).toEqual(['SearchSubBank', []])
  selectSubBank(subBank)
  expect(screen.setState).toHaveBeenCalledWith({ subBank })
  // The two undefined values are province and city, which this state lacks. The mocked setState
  // changes nothing, so the branch can arrive here only because it is passed on directly.
  expect(screen.enableSubmit).toHaveBeenCalledWith('丁浩', '6222', undefined, undefined, bank, subBank)
})

test('the accounting sets are kept and offered; none leaves the earlier ones', async () => {
  const sets = [
    { id: 1, name: '总公司' },
    { id: 2, name: '分公司' },
  ]
  const companyFormMenu = { show: jest.fn(), hide() {}, setData() {} }
  answer(sets)
  await dispatch(getDatasetList({ companyFormMenu }))
  answer([])
  await dispatch(getDatasetList({ companyFormMenu }))
  // Two loads but one opening: the empty answer leads to the message alone.
  expect(companyFormMenu.show.mock.calls).toEqual([[sets, 'name']])
  expect(toast.mock.calls).toEqual([['未查询到账套信息']])
  // Checks for the very same array, so the empty answer must not have replaced it in the store.
  expect(getState().datasetReducer.datasetList).toBe(sets)
})

describe('the card bag of WeChat', () => {
  const asked: { address: URL; authorization?: string }[] = []
  /** WeChat answers one request after the other. */
  const weChat = (...replies: object[]) => {
    // Empties the array in place, since the fetch below and the tests hold on to the same one.
    asked.length = 0
    globalThis.fetch = async (address, request) => {
      const { authorization } = request?.headers as Record<string, string>
      // The base is there so that a relative address can be parsed; the tests look at path and
      // query, not at the host.
      asked.push({ address: new URL(String(address), 'http://we.chat'), authorization })
      const reply = replies.shift()
      // A ready Response allows a status such as 404. Plain objects become the JSON body of a
      // reply with status 200.
      return reply instanceof Response ? reply : new Response(JSON.stringify(reply))
    }
  }
  const open = () => dispatch(getWXAccesstoken('123', 'ReceiptFolder' as never, false))

  test('opens with a fresh ticket for whoever is signed in, and no secret is logged', async () => {
    session.accessToken = 'signed-in'
    weChat({ access_token: 'token-1' }, { errcode: 0, errmsg: 'ok', ticket: 'ticket-1' })
    await open()
    // The order matters: the second request must carry the token that the first one brought.
    expect(asked.map(({ address }) => [address.pathname, Object.fromEntries(address.searchParams)])).toEqual([
      ['/cgi-bin/token', { grant_type: 'client_credential' }],
      ['/cgi-bin/ticket/getticket', { access_token: 'token-1', type: 'wx_card' }],
    ])
    expect(asked.map(({ authorization }) => authorization)).toEqual(['Bearer signed-in', 'Bearer signed-in'])
    expect(session.wx_access_token).toBe('token-1')
    expect(cardBag.mock.calls).toEqual([['ticket-1', '123', 'ReceiptFolder', false]])
    // Covers the token, the ticket and the user's own sign-in, in whatever argument of a log call
    // they might stand.
    expect(JSON.stringify(printed.mock.calls)).not.toMatch(/token-1|ticket-1|signed-in/)
  })

  test.each([
    ['no relay', [new Response('', { status: 404 })], '尚未开通微信卡包导入'],
    ['a refused token', [{ errcode: 40013, errmsg: 'invalid appid' }], 'invalid appid'],
    ['a refused ticket', [{ access_token: 't' }, { errcode: 40001, errmsg: 'expired' }], 'expired'],
  ])('stays closed with %s, and says why', async (_, replies, text) => {
    weChat(...replies)
    await open()
    expect(toast.mock.calls).toEqual([[text]])
    // There is one reply for each request expected, so a refused token must not be followed by a
    // request for a ticket.
    expect(asked).toHaveLength(replies.length)
    expect(cardBag).not.toHaveBeenCalled()
  })
})
