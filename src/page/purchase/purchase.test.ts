/*
 * Follows a payee through the choices kept on the device and back into a form.
 */
import { choicesOf, lastPayee, newPurchase } from './purchase'

test('whoever bought for himself is the payee of the next purchase too, also with an id of 18 digits', () => {
  // The id stays a text because a number of this size is no longer exact: 807000000000000001 would
  // become 807000000000000000.
  const userId = '807000000000000001'
  const choices = choicesOf({ ...newPurchase(), selectSelf: true, name: '周子昂' })
  expect(lastPayee(choices, userId)).toMatchObject({ selectSelf: true, contactItem: null })
})
