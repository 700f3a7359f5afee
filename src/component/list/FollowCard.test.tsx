/*
 * Checks that a followed card is read out by its contents and offers unfollowing as an
 * accessibility action.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/component/base/Text'
import { FollowCard } from './FollowCard'

test("a phone's screen reader reads all of a card, and offers its star", () => {
  const change = jest.fn()
  render(
    <FollowCard name="施工合同" open={() => {}} followed changeFocus={change}>
      <Text>4,982,779.07元</Text>
    </FollowCard>,
  )
  const [card] = screen.UNSAFE_getAllByProps({ role: 'group', accessible: true })
  // `FollowCard` passes its name as a label, but here one would be read in place of the amount.
  expect(card!.props['aria-label']).toBeUndefined()
  fireEvent(card!, 'accessibilityAction', { nativeEvent: { actionName: '取消关注' } })
  expect(change).toHaveBeenCalledTimes(1)
})
