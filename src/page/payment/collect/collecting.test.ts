import { TransportFailure } from '@/service/ApiReply'
import { collectOnce } from './collecting'

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }))

const old = { id: 1, title: '材料费', amount: 50 }
const ofOthers = { id: 2, title: '检测费', amount: 900 }
const own = { id: 3, title: '材料费', amount: 50 }
const sent = { title: '材料费', amount: '50.00' }
const code = { code: 200, data: { qrText: 'own', closeTime: 1 } }

test.each([
  ['the own receipt is found beside a newer one of others', [ofOthers, own, old], 1],
  ['what others file is not taken for the own receipt', [ofOthers, old], 2],
])('after a lost answer %s', async (_, listed, times) => {
  const list = jest.fn()
  const reply = (list: object[]) => ({ code: 200, data: { list, total: list.length } })
  list.mockResolvedValueOnce(reply([old])).mockResolvedValue(reply(listed))
  const send = jest.fn().mockRejectedValueOnce(new TransportFailure('timeout')).mockResolvedValueOnce(code)
  const codeOf = jest.fn(async (id: number) => ({ ...code, id }))
  const form = {}
  const submit = () => collectOnce(form, list, sent, send, codeOf)
  const answer = await submit().catch(submit)
  expect(answer.data).toEqual(code.data)
  expect(send).toHaveBeenCalledTimes(times)
  expect(codeOf.mock.calls).toEqual(times === 1 ? [[own.id]] : [])
})
