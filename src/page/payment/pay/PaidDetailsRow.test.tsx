/*
 * Checks which ids the details row hands to the expense list as held by claims filed at the same
 * time. Only details of the same kind may count, because a trip and an expense can share an id.
 */
import { act, fireEvent, render, screen as shown } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { PopupHost } from '@/component/popup/popupLayer'
import { Constants } from '@/service/Constants/Constants'
import { PaidDetailsRow } from './PaidDetailsRow'
import { noDetails, payFees, payTrips } from './payDetails'

test('a trip of another claim hides no expense with the same id', async () => {
  jest.useFakeTimers()
  const navigate = jest.fn()
  const screen = { state: noDetails, navigation: { navigate } } as unknown as ComponentProps<
    typeof PaidDetailsRow
  >['screen']
  // The trip's 5 is dropped for its kind and the expense's 6 stays.
  const others = () => [
    { ...noDetails, ...payTrips([{ id: 5 }]) },
    { ...noDetails, ...payFees([{ id: 6, amount: 1 }]) },
  ]
  await render(<PaidDetailsRow screen={screen} type={Constants.Progress_EXPENSE} others={others} />, {
    wrapper: PopupHost,
  })
  // The menu has to be open before 费用 can be found, so each press is awaited in turn.
  for (const name of ['明细', '费用']) await act(async () => fireEvent.press(shown.getByText(name)))
  expect(navigate).toHaveBeenCalledWith('FeedList', expect.objectContaining({ heldIds: [6] }))
})
