/*
 * Checks that remembered choices are kept per user and that unusable records read as undefined.
 * The tests share the session and the in-memory store, so their order matters: the second one
 * still runs as user 7.
 */
import { Constants } from './Constants/Constants'
import { device } from './device'
import { session } from './session'
import { savedChoices, StoreUtils } from './StoreUtils'

test('each user finds their own last choices', async () => {
  session.userId = '42'
  StoreUtils.saveNewBusinessPayData({ remark: 'mine' })
  session.userId = '7'
  StoreUtils.saveNewBusinessPayData({ remark: 'theirs' })
  expect(await savedChoices(Constants.New_BusinessPay_Data)).toEqual({ remark: 'theirs' })
  // The user's id ends the key, so user 7's save left this record alone.
  expect(await device.storage.get('New_BusinessPay_Data42')).toBe('{"remark":"mine"}')
})

test('a cleared search history and a broken record count as nothing', async () => {
  StoreUtils.saveShopSearchKey(['desk'])
  expect(await savedChoices(Constants.Shop_Search_Key)).toEqual(['desk'])
  StoreUtils.deleteShopSerachKey()
  // Clearing writes an empty text under the key instead of removing it.
  expect(await device.storage.get('Shop_Search_Key7')).toBe('')
  expect(await savedChoices(Constants.Shop_Search_Key)).toBeUndefined()
  await device.storage.set('New_Stamp_Data7', '{"remark":')
  expect(await savedChoices(Constants.New_Stamp_Data)).toBeUndefined()
})
