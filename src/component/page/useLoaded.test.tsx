/*
 * Drives useLoaded through a small component that draws its data and covers. Each test queues
 * replies on the shared call mock, renders, and reads from the screen what became of them;
 * loadAgain lets a test start another load from outside.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from '@/component/base/Text'
import { unseen } from '@/screen/unseen'
import { TransportFailure } from '@/service/ApiReply'
import { useLoaded } from './useLoaded'

jest.mock('@/service/log')

const call = jest.fn()
let loadAgain: () => void
function Roster() {
  // Its reload: false is spread over the hook's default notice, which would offer the button.
  const { data, load, covers } = useLoaded<string[]>(call, { noData: { text: '没有相关数据', reload: false } })
  useEffect(() => {
    loadAgain = load
  }, [load])
  return (
    <>
      <Text>{data?.join()}</Text>
      {covers}
    </>
  )
}

test('a page loads its record, and again after a failure', async () => {
  call.mockRejectedValueOnce(new TransportFailure('unreachable'))
  call.mockResolvedValue({ code: 200, data: ['张三', '李四'] })
  render(<Roster />)
  screen.getByText('加载中...')
  fireEvent.press(await screen.findByText('重新加载'))
  await screen.findByText('张三,李四')
  expect(screen.queryByText('重新加载')).toBeNull()
})

test('a page that is renewed unseen shows the new record, and nothing of a failure', async () => {
  call.mockResolvedValueOnce({ code: 200, data: ['张三'] })
  render(<Roster />)
  await screen.findByText('张三')
  call.mockResolvedValueOnce({ code: 200, data: ['李四'] })
  // Not awaited, so the reply is still out when the next line looks for the loading text.
  act(() => void unseen(loadAgain))
  expect(screen.queryByText('加载中...')).toBeNull()
  await screen.findByText('李四')
  call.mockRejectedValueOnce(new TransportFailure('unreachable'))
  // Awaited, so that the failure has been dealt with: checked earlier, the old record would prove
  // nothing.
  await act(async () => unseen(loadAgain))
  screen.getByText('李四')
  expect(screen.queryByText('重新加载')).toBeNull()
})

test('what the service refuses it explains, and asking again is not offered', async () => {
  call.mockRejectedValueOnce({ code: 500, msg: '单据已删除', data: null })
  render(<Roster />)
  await screen.findByText('单据已删除')
  expect(screen.queryByText('重新加载')).toBeNull()
})

// Null and '' count as missing; [] does so only because mayBeEmpty is not set.
test.each([null, [], ''])('a reply of %j says that there is nothing', async (data) => {
  call.mockResolvedValue({ code: 200, data })
  render(<Roster />)
  await screen.findByText('没有相关数据')
  expect(screen.queryByText('重新加载')).toBeNull()
})
