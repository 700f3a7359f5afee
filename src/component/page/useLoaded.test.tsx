import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/component/base/Text'
import { TransportFailure } from '@/service/ApiReply'
import { useLoaded } from './useLoaded'

jest.mock('@/service/log')

const call = jest.fn()
function Roster() {
  const { data, covers } = useLoaded<string[]>(call, { noData: { text: '没有相关数据', reload: false } })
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

test.each([null, []])('a reply of %j says that there is nothing', async (data) => {
  call.mockResolvedValue({ code: 200, data })
  render(<Roster />)
  await screen.findByText('没有相关数据')
  expect(screen.queryByText('重新加载')).toBeNull()
})
