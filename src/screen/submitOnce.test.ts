import { TransportFailure } from '@/service/ApiReply'
import { device } from '@/service/device'
import { login, session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { newest, submitOnce, wasSentToLook } from './submitOnce'
import { untilEnded } from './untilEnded'

interface Document {
  amount: number
}
/** What becomes of something that is sent, and how reading fails from then on. */
interface Line {
  failure?: unknown
  /** After so many seconds; never without them. */
  arrives?: number
  then?: unknown
}

const unreachable = new TransportFailure('unreachable')
const gatewayGivesUp = new TransportFailure('status', 504)
const maintenance = { code: 500, msg: '系统维护中' }
const sessionOver = { code: 401, msg: '请重新登录' }
const lines = {
  good: { arrives: 0 },
  refuses: { failure: { code: 400, msg: '预算已冻结' } },
  'request lost': { failure: unreachable },
  'request lost, then down': { failure: unreachable, then: unreachable },
  'answer lost': { failure: unreachable, arrives: 0 },
  'answer lost, then down': { failure: unreachable, arrives: 0, then: unreachable },
  'service restarts': { failure: unreachable, arrives: 0, then: maintenance },
  'breaks, service still at it': { failure: unreachable, arrives: 6 },
  'breaks, service long at it': { failure: unreachable, arrives: 14 },
  'service restarts without it': { failure: new TransportFailure('status', 502) },
  'session ends elsewhere': { failure: unreachable, then: sessionOver },
  'gateway gives up': { failure: gatewayGivesUp, arrives: 25 },
  'too slow': { failure: new TransportFailure('timeout'), arrives: 25 },
  'too slow, and gives up': { failure: new TransportFailure('timeout') },
} satisfies Record<string, Line>

let rows: (Document & { id: string })[]
let line: Line
let unreadable: unknown

let count = 1000
// The last digits of such ids are lost in a number.
const arrives = ({ amount }: Document) => void rows.unshift({ id: `70000000000000${count++}`, amount })
async function send(document: Document) {
  if (line.arrives === 0) arrives(document)
  else if (line.arrives) setTimeout(arrives, line.arrives * 1000, document)
  unreadable = line.then
  if (line.failure) throw line.failure
  return { code: 200, data: null }
}
const sendByHand = (document: Document) => send(document)
const list = async () => {
  if (unreadable === sessionOver) login.number++
  if (unreadable) throw unreadable
  return { code: 200, data: { list: rows } }
}

const events = {
  'all is well again': () => {
    unreadable = undefined
  },
  'the line goes down': () => {
    unreadable = unreachable
  },
  'another device files 3': () => arrives({ amount: 3 }),
  'the newest goes': () => void rows.shift(),
  '13 s pass': () => jest.advanceTimersByTimeAsync(13_000),
  '30 s pass': () => jest.advanceTimersByTimeAsync(30_000),
  'somebody else logs in': () => {
    session.userId = 'other'
  },
}
const done = '成功'
const offline = 'unreachable'
const atLogin = 'signedOut'
const unsure = '未收到回复，不确定是否已提交，请稍后重试，不会重复提交'
const notSent = {
  unknown: '暂时无法核对上次提交，本次未提交，请稍后重试',
  slow: '上次提交可能仍在处理，本次未提交，请稍后重试',
  arrived: '上次提交已成功，本次未提交，请先在“我的申请”中核对',
}

type Press = [form: 'A' | 'A by hand' | 'B', amount: number, line: keyof typeof lines, outcome: string]

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 })
  unreadable = undefined
})

const outcomeOf = (sending: Promise<unknown>) =>
  untilEnded(
    sending.then(
      () => done,
      ({ msg, kind }: TransportFailure) => msg ?? kind,
    ),
  )

test.each<[string, (Press | keyof typeof events)[], filed: number[]]>([
  [
    'a refusal leaves nothing open',
    [
      ['A', 1, 'refuses', '预算已冻结'],
      ['B', 1, 'good', done],
    ],
    [1],
  ],
  [
    'nothing is sent before the list could be read',
    ['the line goes down', ['A', 1, 'good', offline], 'all is well again', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'a request is lost beside an older one that is alike',
    [
      ['A', 7, 'request lost', unsure],
      ['A', 7, 'good', done],
    ],
    [7],
  ],
  [
    'an answer is lost',
    [
      ['A', 1, 'answer lost', done],
      ['A', 1, 'good', done],
    ],
    [1, 1],
  ],
  [
    'the line breaks while the service is still at it',
    [
      ['A', 1, 'breaks, service still at it', done],
      ['A', 2, 'breaks, service long at it', unsure],
      ['A', 2, 'good', done],
    ],
    [1, 2],
  ],
  [
    'all is lost, and it is pressed again as it was',
    [
      ['A', 1, 'answer lost, then down', unsure],
      ['A', 1, 'good', notSent.unknown],
      'all is well again',
      ['A', 1, 'good', done],
      ['A', 1, 'good', done],
    ],
    [1, 1],
  ],
  [
    'the service restarts, and refuses to tell',
    [
      ['A', 1, 'service restarts', unsure],
      ['B', 1, 'good', notSent.unknown],
      '30 s pass',
      ['A', 1, 'good', notSent.unknown],
      'all is well again',
      ['B', 1, 'good', notSent.arrived],
    ],
    [1],
  ],
  [
    'the service restarts, and never got it',
    [
      ['A', 1, 'service restarts without it', unsure],
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'the session ends elsewhere, and the user logs in again',
    [
      ['A', 1, 'session ends elsewhere', atLogin],
      'all is well again',
      ['B', 1, 'good', notSent.slow],
      ['B', 1, 'good', done],
    ],
    [1],
  ],
  [
    'a correction of what has arrived',
    [
      ['A', 1, 'answer lost, then down', unsure],
      'all is well again',
      ['A', 2, 'good', notSent.arrived],
      ['A', 2, 'good', done],
    ],
    [1, 2],
  ],
  [
    'a correction of what has not',
    [['A', 1, 'request lost, then down', unsure], 'all is well again', ['A', 2, 'good', done]],
    [2],
  ],
  [
    'the form begun anew',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', ['B', 1, 'good', notSent.arrived]],
    [1],
  ],
  [
    'the other button',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', ['A by hand', 1, 'good', notSent.arrived]],
    [1],
  ],
  [
    'something else comes or goes meanwhile',
    [
      ['A', 1, 'request lost, then down', unsure],
      'another device files 3',
      'all is well again',
      ['A', 1, 'request lost, then down', unsure],
      'the newest goes',
      'all is well again',
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'another user',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', 'somebody else logs in', ['A', 1, 'good', done]],
    [1, 1],
  ],
  [
    'a slow service has it in the end',
    [['A', 1, 'too slow', unsure], ['A', 1, 'good', notSent.slow], '13 s pass', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'a slow service never has it',
    [['A', 1, 'too slow, and gives up', unsure], '30 s pass', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'a gateway gives up on a slow service',
    [['A', 1, 'gateway gives up', unsure], ['B', 1, 'good', notSent.slow], '13 s pass', ['A', 1, 'good', done]],
    [1],
  ],
])('%s', async (name, steps, filed) => {
  session.userId = name
  rows = []
  arrives({ amount: 7 })
  const forms = { A: {}, B: {} }
  const refresh = jest.fn()
  for (const step of steps) {
    if (typeof step === 'string') {
      await events[step]()
      continue
    }
    const [form, amount, how, outcome] = step
    line = lines[how]
    const place = { name: '我的申请', mark: newest(list, (row) => row.amount === amount), refresh }
    const sending = submitOnce(forms[form[0] as 'A'], place, form === 'A by hand' ? sendByHand : send, { amount })
    expect([step, await outcomeOf(sending)]).toEqual([step, outcome])
    // He may leave this form unasked, but not the next one.
    expect([wasSentToLook(), wasSentToLook()]).toEqual([outcome === notSent.arrived, false])
  }
  expect(rows.map(({ amount }) => amount).reverse()).toEqual([7, ...filed])
  // Whoever is told that it is there finds it there.
  const told = steps.filter((step) => step.includes(notSent.arrived))
  expect(refresh.mock.calls.length).toBeGreaterThanOrEqual(told.length)
})

test('whoever waits is told why, and later finds in the place what has arrived', async () => {
  rows = []
  line = lines['answer lost, then down']
  const toast = jest.spyOn(Tool, 'showToast')
  const refresh = jest.fn()
  const sending = outcomeOf(submitOnce({}, { name: '收款单', mark: newest(list), refresh }, send, { amount: 1 }))
  await jest.advanceTimersByTimeAsync(1000)
  expect(toast).toHaveBeenCalledWith('未收到回复，正在核对提交结果，请稍候')
  expect(await sending).toBe(unsure)
  await jest.advanceTimersByTimeAsync(20_000)
  expect(refresh).not.toHaveBeenCalled()
  unreadable = undefined
  await jest.advanceTimersByTimeAsync(600_000)
  expect(refresh).toHaveBeenCalledTimes(1)
})

test('a record that can be read no more holds up neither others for long nor anything new', async () => {
  line = lines['answer lost']
  rows = []
  const change = (...records: number[]) => {
    const mark = async (before?: unknown) =>
      before === undefined ? 0 : Promise.reject(new TransportFailure('status', 500))
    return outcomeOf(submitOnce({}, { name: '往来方', records, mark }, send, { amount: 1 }))
  }
  expect(await change(1, 2)).toBe(unsure)
  line = lines.good
  expect(await change(2)).toBe(notSent.unknown)
  expect(await change(3)).toBe(done)
  expect(await outcomeOf(submitOnce({}, { name: '往来方', mark: newest(list) }, send, { amount: 1 }))).toBe(done)
  await jest.advanceTimersByTimeAsync(620_000)
  expect(await change(2)).toBe(done)
})

test('what was on its way when the phone ended the app is asked for by its next run', async () => {
  rows = []
  const { storage } = device
  const place = { name: '付款单', mark: newest(list, ({ amount }) => amount === 1) }
  const neverAnswered = async () => {
    arrives({ amount: 1 })
    return new Promise<never>(() => {})
  }
  void submitOnce({}, place, neverAnswered)
  await jest.advanceTimersByTimeAsync(100)

  jest.resetModules()
  const next = (await import('./submitOnce')).submitOnce
  const { session: nextSession } = await import('@/service/session')
  const { device: nextDevice } = await import('@/service/device')
  nextDevice.storage = storage
  nextSession.userId = session.userId
  line = lines.good
  const again = () => outcomeOf(next({}, place, send, { amount: 1 }))
  expect(await again()).toBe('上次提交已成功，本次未提交，请先在“付款单”中核对')
  expect(await again()).toBe(done)
  expect(rows).toHaveLength(2)
})
