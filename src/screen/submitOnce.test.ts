/*
 * Presses submit buttons against a small service made of module variables, and checks what the
 * user is told and which rows are filed. A press sets `line`, which tells `send` whether and when
 * a row arrives, what it throws and how `list` fails from then on; `events` change the same state
 * between presses. The clock is fake, so waits of seconds or minutes pass only when the timers are
 * advanced. Open questions live in the module and outlast a test, so they are cleared before each
 * one.
 */
import { TransportFailure } from '@/service/ApiReply'
import { device } from '@/service/device'
import { login } from '@/service/session'
import { Tool } from '@/service/Tool'
import { tellUnanswered } from './questions'
import { grows, newest, submitOnce } from './submitOnce'
import { untilEnded } from './untilEnded'

jest.mock('@/platform/systemAlert')
jest.mock('@/service/log')

interface Document {
  amount: number
}
/** What becomes of something that is sent, and how reading fails from then on. */
interface Line {
  /**
   * What `send` throws. It says nothing about arrival: a row may be filed although the sender gets
   * a failure.
   */
  failure?: unknown
  /** After so many seconds; never without them. */
  arrives?: number
  /**
   * What `list` throws once this was sent. Without it a send makes the list readable again, even
   * if it was down before.
   */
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
  'service breaks down over it': { failure: new TransportFailure('status', 500) },
  'gateway gives up': { failure: gatewayGivesUp, arrives: 20 },
  'too slow': { failure: new TransportFailure('timeout'), arrives: 20 },
  'too slow, and gives up': { failure: new TransportFailure('timeout') },
} satisfies Record<string, Line>

/**
 * Newest first: rows are put in at the front, and `list` hands out the first `pageSize` of them.
 */
let rows: (Document & { id: string })[]
let line: Line
let unreadable: unknown
let isSlow = false

/**
 * Counts down, so the first ids are 8a6b2c999 and 8a5b2c998. They differ, but neither their order
 * nor their size tells which row is newer.
 */
let count = 1000
// Nothing but another id tells that a row is new: not every service counts.
const arrives = ({ amount }: Document) => void rows.unshift({ id: `8a${count-- % 7}b2c${count}`, amount })
async function send(document: Document) {
  // Compared with 0 and not just tested for truth, since 0 means that the row is there before the
  // failure is thrown, while a missing number means that it never comes.
  if (line.arrives === 0) arrives(document)
  else if (line.arrives) setTimeout(arrives, line.arrives * 1000, document)
  // Has to be set before the throw, or a lost answer would leave the list readable.
  unreadable = line.then
  if (line.failure) throw line.failure
  return { code: 200, data: null }
}
/**
 * Does the same as `send` but is another function, which is all that tells the second button of a
 * form from the first.
 */
const sendByHand = (document: Document) => send(document)
const list = async ({ pageSize }: { pageSize: number }) => {
  // What fails is looked up only after this wait, so a read meets the state of the line at its
  // end, not at its start.
  if (isSlow) await new Promise((read) => setTimeout(read, 2000))
  // Plays a login that has ended: the number changes before the refusal is thrown, so whoever
  // catches it sees another login already.
  if (unreadable === sessionOver) login.number++
  if (unreadable) throw unreadable
  return { code: 200, data: { list: rows.slice(0, pageSize) } }
}

const events = {
  'all is well again': () => {
    unreadable = undefined
  },
  'the line goes down': () => {
    unreadable = unreachable
  },
  'the line gets slow': () => {
    isSlow = true
  },
  'the line will be back for one read': () => {
    // The line is up from second 9 to second 11. On a slow line a read takes 2 s and is judged at
    // its end, so one that starts at 8 s succeeds and one that starts at 10 s fails.
    setTimeout(events['all is well again'], 9000)
    setTimeout(events['the line goes down'], 11_000)
  },
  'another device files 3': () => arrives({ amount: 3 }),
  'the newest goes': () => void rows.shift(),
  '1 s passes': () => jest.advanceTimersByTimeAsync(1000),
  '25 s pass': () => jest.advanceTimersByTimeAsync(25_000),
  '11 minutes pass': () => jest.advanceTimersByTimeAsync(660_000),
  'somebody else logs in': tellUnanswered,
}
const done = '成功'
const offline = 'unreachable'
const atLogin = 'signedOut'
const unsure = '上次提交结果未知，请稍后重试，不会重复提交'
const toLook = '上次提交未收到回复，本次未提交，请先在“我的申请”中核对'

/**
 * The line matters only if the press gets as far as sending. A press that is stopped earlier
 * leaves the list as readable or unreadable as it was.
 */
type Press = [form: 'A' | 'A by hand' | 'B', amount: number, line: keyof typeof lines, outcome: string]

// Fake timers come first, so that nothing below runs on the real clock. The promise is returned
// because the questions of the test before must be gone before the next one starts.
beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 })
  unreadable = undefined
  isSlow = false
  return tellUnanswered()
})

/**
 * Makes one string of how a press ended: `done`, or the message of the failure, or its kind where
 * it has no message, such as 'unreachable'.
 */
const outcomeOf = (sending: Promise<unknown>) =>
  untilEnded(
    sending.then(
      () => done,
      ({ msg, kind }: TransportFailure) => msg ?? kind,
    ),
  )

// A string is an event, an array a press. `filed` lists the amounts in order of arrival, without
// the 7 that is there from the start. Where the line breaks while the service is still at it, a
// row that arrives after 6 s lets its press succeed, one that takes 14 s leaves its press unsure,
// and the next press succeeds without filing a second row: [1, 2].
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
    [['A', 7, 'request lost', unsure], ['A', 7, 'good', unsure], '25 s pass', ['A', 7, 'good', done]],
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
      ['A', 1, 'good', unsure],
      'all is well again',
      ['A', 1, 'good', done],
      ['A', 1, 'good', done],
    ],
    [1, 1],
  ],
  [
    'it is pressed again much later',
    [['A', 1, 'answer lost, then down', unsure], '11 minutes pass', 'all is well again', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'the service restarts, and refuses to tell',
    [
      ['A', 1, 'service restarts', unsure],
      ['B', 1, 'good', unsure],
      '25 s pass',
      ['A', 1, 'good', '系统维护中'],
      'all is well again',
      ['B', 1, 'good', toLook],
    ],
    [1],
  ],
  [
    'the service restarts, and never got it',
    [['A', 1, 'service restarts without it', unsure], '25 s pass', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'the service breaks down over what it got',
    [
      ['A', 1, 'service breaks down over it', 'status'],
      ['B', 1, 'good', done],
    ],
    [1],
  ],
  [
    'a correction of what has arrived',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', ['A', 2, 'good', toLook], ['A', 2, 'good', done]],
    [1, 2],
  ],
  [
    'a correction of what has not',
    [['A', 1, 'request lost, then down', unsure], 'all is well again', '25 s pass', ['A', 2, 'good', done]],
    [2],
  ],
  [
    'another form is told of it, then it is pressed again where it was sent',
    [
      ['A', 1, 'answer lost, then down', unsure],
      'all is well again',
      ['B', 1, 'good', toLook],
      ['A', 1, 'good', done],
      ['B', 1, 'good', done],
    ],
    [1, 1],
  ],
  [
    'the other button',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', ['A by hand', 1, 'good', toLook]],
    [1],
  ],
  [
    'something else comes or goes meanwhile',
    [
      ['A', 1, 'request lost, then down', unsure],
      'another device files 3',
      'all is well again',
      '25 s pass',
      ['A', 1, 'request lost, then down', unsure],
      'the newest goes',
      'all is well again',
      '25 s pass',
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'another user',
    [['A', 1, 'answer lost, then down', unsure], 'all is well again', 'somebody else logs in', ['B', 1, 'good', done]],
    [1, 1],
  ],
  [
    'the session ends elsewhere',
    [['A', 1, 'session ends elsewhere', atLogin], 'all is well again', 'somebody else logs in', ['B', 1, 'good', done]],
    [1],
  ],
  [
    'a slow service has it in the end',
    [
      ['A', 1, 'too slow', unsure],
      ['A', 1, 'good', unsure],
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'a slow service never has it',
    [['A', 1, 'too slow, and gives up', unsure], '25 s pass', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'it is pressed again and again on a slow line',
    [
      'the line gets slow',
      ['A', 1, 'request lost', unsure],
      '1 s passes',
      ['A', 1, 'good', unsure],
      '1 s passes',
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'the line breaks again before the question is answered',
    [
      'the line gets slow',
      ['A', 1, 'answer lost, then down', unsure],
      '25 s pass',
      'the line will be back for one read',
      ['A', 1, 'good', offline],
      'all is well again',
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'a gateway gives up on a slow service',
    [
      ['A', 1, 'gateway gives up', unsure],
      ['B', 1, 'good', unsure],
      ['A', 1, 'good', done],
    ],
    [1],
  ],
])('%s', async (_, steps, filed) => {
  rows = []
  // An older row that is alike: when a request for 7 is lost, this one must not pass for it.
  arrives({ amount: 7 })
  const forms = { A: {}, B: {} }
  // Shared by all presses of a case. It must run once for each press that sends the user to look,
  // and for no other outcome.
  const refresh = jest.fn()
  for (const step of steps) {
    if (typeof step === 'string') {
      await events[step]()
      continue
    }
    const [form, amount, how, outcome] = step
    line = lines[how]
    // Built anew for each press: what ties a press to an open question is the name and the
    // records, not the object.
    const place = { name: '我的申请', records: [5], watch: newest(list, (row) => row.amount === amount), refresh }
    // The first letter picks the form, so 'A by hand' presses form A with the other function.
    const sending = submitOnce(forms[form[0] as 'A'], place, form === 'A by hand' ? sendByHand : send, { amount })
    // The step stands on both sides so that a failed comparison shows which press it was.
    expect([step, await outcomeOf(sending)]).toEqual([step, outcome])
  }
  expect(rows.map(({ amount }) => amount).reverse()).toEqual([7, ...filed])
  // Whoever is sent to look finds there what has arrived.
  expect(refresh).toHaveBeenCalledTimes(steps.filter((step) => step.includes(toLook)).length)
})

// The lost row is filed, then fifty others push it to the 51st place. Pressing again may neither
// claim success nor file it twice, so the user is sent to look.
test('what may stand behind fifty new rows of others is not sent again', async () => {
  rows = []
  line = lines['answer lost, then down']
  const place = { name: '收款单', watch: newest(list, ({ amount }) => amount === 1) }
  const form = {}
  expect(await outcomeOf(submitOnce(form, place, send, { amount: 1 }))).toBe(unsure)
  for (let others = 0; others < 50; others++) arrives({ amount: 3 })
  await jest.advanceTimersByTimeAsync(25_000)
  unreadable = undefined
  line = lines.good
  const words = '上次提交未收到回复，本次未提交，请先在“收款单”中核对'
  expect(await outcomeOf(submitOnce(form, place, send, { amount: 1 }))).toBe(words)
})

// The list answers `null` instead of an empty one. Both removals come from one form and one name,
// but their records 1 and 2 differ, so the open question about 1 doesn't stop 2.
test('a service that leaves an empty list out holds nobody up for long, nor does one row of a list another', async () => {
  rows = []
  line = lines['request lost']
  const page = {}
  const remove = (id: number, watch = newest(async () => ({ data: rows.length ? { list: rows } : null }))) =>
    outcomeOf(submitOnce(page, { name: '我的账户', records: [id], watch }, send, { amount: id }))
  expect(await remove(1)).toBe(unsure)
  line = lines.good
  expect(await remove(2)).toBe(done)
  await jest.advanceTimersByTimeAsync(25_000)
  // The press for 2 has filed a row. Without it the list answers `null` again, as it did when the
  // question about 1 was opened.
  rows = []
  expect(await remove(1)).toBe(done)
})

test('whoever waits is told why', async () => {
  rows = []
  line = lines['answer lost, then down']
  const toast = jest.spyOn(Tool, 'showToast')
  // Not awaited yet, so that the test can look for the toast halfway: none after 500 ms, but one
  // by the end of the first second.
  const sending = outcomeOf(submitOnce({}, { name: '收款单', watch: newest(list) }, send, { amount: 1 }))
  await jest.advanceTimersByTimeAsync(500)
  expect(toast).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(500)
  expect(toast).toHaveBeenCalledWith('未收到回复，正在核对提交结果，请稍候')
  expect(await sending).toBe(unsure)
})

// Each change comes from a new form, so only name and records link them. Record 2 is shared with
// the lost change of 1 and 2 and has to wait; record 3 is not.
test('a record that can be read no more holds up neither others for long nor anything new', async () => {
  line = lines['answer lost']
  rows = []
  let gone = 0
  const change = (...records: number[]) => {
    const read = async () => {
      if (records.includes(gone)) throw new TransportFailure('status', 500)
      return 0
    }
    return outcomeOf(submitOnce({}, { name: '往来方', records, watch: grows(read) }, send, { amount: 1 }))
  }
  const losing = change(1, 2)
  // Set once the press is under way: from here on reads for 1 and 2 together fail, while those for
  // 2 or 3 alone still give 0.
  gone = 1
  expect(await losing).toBe(unsure)
  line = lines.good
  expect(await change(2)).toBe(unsure)
  expect(await change(3)).toBe(done)
  // A place without records is another one than a place with them, even under the same name, so
  // something new is filed at once.
  expect(await outcomeOf(submitOnce({}, { name: '往来方', watch: newest(list) }, send, { amount: 1 }))).toBe(done)
  await jest.advanceTimersByTimeAsync(25_000)
  expect(await change(2)).toBe('上次提交未收到回复，本次未提交，请先在“往来方”中核对')
  // Being sent to look has settled the question, so the same change now goes through.
  expect(await change(2)).toBe(done)
})

test('whoever comes back after the phone has ended the app is told once what had no answer', async () => {
  // Taken before the modules are reset, as storage is all that outlives the app.
  const { storage } = device
  const covered = grows(async () => 236.42)
  void submitOnce({}, { name: '待确认的发票', records: [1], watch: covered }, () => new Promise<never>(() => {}))
  // This answer comes when he has been logged out.
  void submitOnce({}, { name: '付款单', watch: covered }, async () => {
    login.number++
    return { code: 200, data: null }
  })
  // Gives both presses time to store their questions; the first never gets an answer.
  await jest.advanceTimersByTimeAsync(100)

  // Modules imported from here on start anew, with no open questions in memory, as after a restart
  // of the app.
  jest.resetModules()
  // The mock is loaded anew as well, so its calls must be read from this instance.
  const { systemAlert } = await import('@/platform/systemAlert')
  const next = { ...(await import('./submitOnce')), ...(await import('./questions')) }
  const { device: nextDevice } = await import('@/service/device')
  nextDevice.storage = storage
  await next.tellUnanswered()
  // Finds nothing more to tell, since the first call has overwritten the stored places with an
  // empty list.
  await next.tellUnanswered()
  expect(jest.mocked(systemAlert).mock.calls).toEqual([
    ['提示', '上次提交未收到回复，请先在“待确认的发票”、“付款单”中核对'],
  ])
  line = lines.good
  const place = { name: '待确认的发票', records: [1], watch: covered }
  // Name and records are those of the unanswered press, yet nothing holds this one up: the stored
  // names serve to tell the user and don't open a question again.
  expect(await outcomeOf(next.submitOnce({}, place, send, { amount: 1 }))).toBe(done)
})
