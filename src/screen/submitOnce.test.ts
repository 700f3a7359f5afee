import { TransportFailure } from '@/service/ApiReply'
import { session } from '@/service/session'
import { newest, submitOnce } from './submitOnce'

/** How the line is at a press. "then down": nothing can be read afterwards either. */
type Line = 'good' | 'down' | 'refuses' | 'too slow' | `${'request' | 'answer'} lost${'' | ', then down'}`
interface Document {
  amount: number
}

const unreachable = new TransportFailure('unreachable')
let rows: (Document & { id: string })[]
let line: Line
let isDown: boolean

const arrives = ({ amount }: Document) => void rows.unshift({ id: String(Date.now()), amount })
async function send(document: Document) {
  if (line === 'refuses') throw { code: 400, msg: '预算已冻结' }
  isDown = line.endsWith('down')
  if (line === 'too slow') setTimeout(arrives, 13_000, document)
  else if (!line.startsWith('request')) arrives(document)
  if (line !== 'good') throw line === 'too slow' ? new TransportFailure('timeout') : unreachable
  return { code: 200, data: null }
}
const sendByHand = (document: Document) => send(document)
const list = async () => {
  if (isDown) throw unreachable
  return { code: 200, data: { list: rows } }
}

const passes = (ms: number) => () => jest.advanceTimersByTime(ms)
const events = {
  'another device files 3': () => arrives({ amount: 3 }),
  'the newest goes': () => void rows.shift(),
  '13 s pass': passes(13_000),
  '30 s pass': passes(30_000),
  'the service gives up': jest.clearAllTimers,
  'somebody else logs in': () => {
    session.userId = 'other'
  },
}
const done = '成功'
const offline = 'unreachable'
const unknown = '网络中断，不确定是否已提交，请在“我的申请”中核对'
const slow = '上次提交可能仍在处理，请稍后在“我的申请”中核对'
const told = '上次提交已成功，本次未提交，请先在“我的申请”中核对'

type Press = [form: 'A' | 'A by hand' | 'B', amount: number, line: Line, outcome: string]

beforeEach(() => void jest.useFakeTimers({ now: 1000 }))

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
    [
      ['A', 1, 'down', offline],
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'a request is lost beside an older one that is alike',
    [
      ['A', 7, 'request lost', offline],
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
    'all is lost, and it is pressed again as it was',
    [
      ['A', 1, 'answer lost, then down', unknown],
      ['A', 1, 'down', unknown],
      ['A', 1, 'good', done],
      ['A', 1, 'good', done],
    ],
    [1, 1],
  ],
  [
    'a correction of what has arrived',
    [
      ['A', 1, 'answer lost, then down', unknown],
      ['A', 2, 'good', told],
      ['A', 2, 'good', done],
    ],
    [1, 2],
  ],
  [
    'a correction of what has not',
    [
      ['A', 1, 'request lost, then down', unknown],
      ['A', 2, 'good', done],
    ],
    [2],
  ],
  [
    'the form begun anew',
    [
      ['A', 1, 'answer lost, then down', unknown],
      ['B', 1, 'good', told],
    ],
    [1],
  ],
  [
    'the other button',
    [
      ['A', 1, 'answer lost, then down', unknown],
      ['A by hand', 1, 'good', told],
    ],
    [1],
  ],
  [
    'something else comes or goes meanwhile',
    [
      ['A', 1, 'request lost, then down', unknown],
      'another device files 3',
      ['A', 1, 'request lost, then down', unknown],
      'the newest goes',
      ['A', 1, 'good', done],
    ],
    [1],
  ],
  [
    'another user',
    [['A', 1, 'answer lost, then down', unknown], 'somebody else logs in', ['A', 1, 'good', done]],
    [1, 1],
  ],
  [
    'a slow service has it in the end',
    [['A', 1, 'too slow', slow], ['A', 1, 'good', slow], '13 s pass', ['A', 1, 'good', done]],
    [1],
  ],
  [
    'a slow service never has it',
    [['A', 1, 'too slow', slow], 'the service gives up', '30 s pass', ['A', 1, 'good', done]],
    [1],
  ],
])('%s', async (_, steps, filed) => {
  session.userId = ''
  rows = []
  arrives({ amount: 7 })
  const forms = { A: {}, B: {} }
  const refresh = jest.fn()
  for (const step of steps) {
    jest.advanceTimersByTime(1)
    if (typeof step === 'string') {
      events[step]()
      continue
    }
    const [form, amount, how, outcome] = step
    line = how
    isDown = how === 'down'
    const place = { name: '我的申请', mark: newest(list, (row) => row.amount === amount), refresh }
    const sending = submitOnce(forms[form[0] as 'A'], place, form === 'A by hand' ? sendByHand : send, { amount })
    const said = sending.then(
      () => done,
      ({ msg, kind }: TransportFailure) => msg ?? kind,
    )
    expect([step, await said]).toEqual([step, outcome])
  }
  expect(rows.map(({ amount }) => amount).reverse()).toEqual([7, ...filed])
  // Whoever is told that it is there finds it there.
  expect(refresh.mock.calls.length).toBeGreaterThanOrEqual(steps.filter((step) => step.includes(told)).length)
})

test.each<[Line, seconds: number]>([
  ['answer lost, then down', 3],
  ['too slow', 15],
])('%s: the place is shown anew as soon as it tells what has arrived', async (how, seconds) => {
  rows = []
  line = how
  const refresh = jest.fn()
  await expect(submitOnce({}, { name: how, mark: newest(list), refresh }, send, { amount: 1 })).rejects.toThrow()
  if (isDown) await jest.advanceTimersByTimeAsync(10_000)
  expect(refresh).not.toHaveBeenCalled()
  isDown = false
  await jest.advanceTimersByTimeAsync(seconds * 1000)
  expect(rows).toHaveLength(1)
  expect(refresh).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(refresh).toHaveBeenCalledTimes(1)
})

test('a record that went after the loss keeps nobody from filing beside it', async () => {
  isDown = true
  const record = { name: '往来方', records: [1], mark: async (before?: number) => (before === undefined ? 0 : gone()) }
  const gone = () => Promise.reject(isDown ? unreachable : { code: 404, msg: '往来方不存在' })
  const send = jest.fn().mockRejectedValueOnce(unreachable).mockResolvedValue({ code: 200, data: null })
  const words = { msg: '网络中断，不确定是否已提交，请在“往来方”中核对' }
  const add = () => submitOnce({}, { name: '往来方', mark: async () => 1 }, send)
  await expect(submitOnce({}, record, send)).rejects.toMatchObject(words)
  await expect(add()).rejects.toMatchObject(words)
  isDown = false
  await expect(add()).rejects.toMatchObject(words)
  await expect(add()).resolves.toMatchObject({ code: 200 })
  expect(send).toHaveBeenCalledTimes(2)
})
