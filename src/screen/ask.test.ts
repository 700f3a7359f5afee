/*
 * Checks what `ask` tells the user for each way a request can end, and in which order progress and
 * answer follow each other. The table covers the endings that show a message; the last test covers
 * answers that are handed on. Toasts and progress are spied on, so their calls are the evidence.
 */
import { TransportFailure } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { ask, readErrors } from './ask'
import type { Asking } from './ask'

jest.mock('@/service/log')

const toast = jest.spyOn(Tool, 'showToast').mockImplementation()
const done = jest.fn()
// Clears the recorded calls but keeps the empty implementation, so toasts stay silent throughout.
beforeEach(() => jest.clearAllMocks())

/**
 * Three different texts, so that each row shows which of them was chosen.
 */
const texts = { failed: '没有成功', timedOut: '太久了', fault: '出错了' }
const answers = (data: unknown) => () => Promise.resolve({ code: 200, msg: '空的', data })
const fails = (reason: unknown) => () => Promise.reject(reason)
const throws = () => {
  throw new Error('没有这个字段')
}

// Each row holds its name, the request, what is added to `done`, and the expected text.
test.each<[string, () => Promise<{ code: number; data: unknown }>, Partial<Asking<unknown>>, string | undefined]>([
  ['no data, the words of the reply', answers(null), { needsData: true }, '空的'],
  [
    'no data and no reason',
    async () => ({ code: 200, msg: '操作成功', data: null }),
    { needsData: true },
    '未查询到相关数据',
  ],
  ['an empty text', answers(''), { needsData: true }, '空的'],
  ['no data, a text of its own', answers(undefined), { needsData: '暂无配置' }, '暂无配置'],
  ['a refusal', fails({ code: 500, msg: '余额不足', data: null }), texts, '余额不足'],
  ['a refusal without words', fails({ code: 500, msg: ' ', data: null }), texts, '没有成功'],
  ['no connection', fails(new TransportFailure('unreachable')), texts, '没有成功'],
  ['no connection and no text', fails(new TransportFailure('unreachable')), {}, '似乎已经断开网络连接'],
  ['no connection, nothing shown', fails(new TransportFailure('unreachable')), { hud: false }, undefined],
  ['a time-out', fails(new TransportFailure('timeout')), texts, '太久了'],
  ['a time-out like any failure', fails(new TransportFailure('timeout')), { failed: '没有成功' }, '没有成功'],
  ['a fault in what follows', answers(1), { ...texts, done: throws }, '出错了'],
  ['a fault without a text', answers(1), { done: throws }, '没有这个字段'],
  ['a fault in the request', throws, texts, '出错了'],
])('tells of %s', async (_, call, how, text) => {
  await ask(call, { done, ...how })
  // Exactly one toast. With `hud: false` a lost connection still calls it, but with undefined in
  // place of a text.
  expect(toast.mock.calls).toEqual([[text]])
  // Rows that bring a `done` of their own replace this mock.
  expect(done).not.toHaveBeenCalled()
})

test('hands on the answer, and shows the progress for as long as it takes', async () => {
  const hud: string[] = []
  jest.spyOn(Tool, 'showHud').mockImplementation(() => void hud.push('show'))
  jest.spyOn(Tool, 'hideHud').mockImplementation(() => void hud.push('hide'))
  const take = (data: unknown, msg?: string) => hud.push(`${data} ${msg}`)
  const behindOthers = () => {
    // Stands for another request that hides the progress while this one runs. It has to be shown
    // again, hence the second 'show' below.
    deviceEvents.emit('Hud_Hide_Listen')
    return answers(0)()
  }
  await ask(behindOthers, { ...readErrors, done: take })
  // Without `needsData` an empty text is an answer like any other.
  await ask(answers(''), { hud: false, done: take })
  // The progress goes before the answer is handed on. The last 'hide' comes from the second
  // request, which showed none itself but still calls `hideHud`.
  expect(hud).toEqual(['show', 'show', 'hide', '0 空的', 'hide', ' 空的'])
  expect(toast).not.toHaveBeenCalled()
})
