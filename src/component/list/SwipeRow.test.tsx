/*
 * Checks that a `SwipeRow` exposes its hidden buttons as accessibility actions, and that
 * performing one by its name runs the matching handler once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/component/base/Text'
import { SwipeRow } from './SwipeRow'

test("a phone's screen reader offers what lies behind the row", () => {
  const remove = jest.fn()
  render(
    <SwipeRow name="崔丽娜" actions={[{ title: '删除', press: remove }]} onPress={() => {}}>
      <Text>崔丽娜</Text>
    </SwipeRow>,
  )
  // `getByRole` throws on several matches, so exactly one button may be found here.
  const row = screen.getByRole('button')
  expect(row.props).toMatchObject({ accessibilityActions: [{ name: '删除', label: '删除' }] })
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: '删除' } })
  expect(remove).toHaveBeenCalledTimes(1)
})
