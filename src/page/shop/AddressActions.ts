/*
 * Sends the address requests and brings the pages up to date with the replies. Each action wraps
 * its call in ask and does its follow-up work in done. Adding and editing end by refreshing the
 * list behind the form and going back, while deleting and setting the default patch the rows
 * already on screen. Changes to an existing address are also broadcast as an event, for a page
 * that holds a copy of it.
 */
import { ask } from '@/screen/ask'
import { newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Tells an open order what has become of the address that it may hold. */
const tell = (data: Partial<DeliveryAddress> | null, deleted = false) =>
  deviceEvents.emit('Notify_Modify_Check_Address', JSON.stringify({ deleted, data }))

/**
 * Only the parts of a screen that are used here, so any form whose route carries updateAddressList
 * will do.
 */
type AddressForm = Pick<Screen<object, { updateAddressList: () => void }>, 'params' | 'navigation'>

/**
 * The list is refreshed before going back, through the callback that the list page put in the
 * parameters.
 */
function saved(text: string, { params, navigation }: AddressForm) {
  Tool.showSucToast(text)
  params.updateAddressList()
  navigation.goBack()
}

/**
 * Describes the list in which submitOnce can look for the new address. A row counts as the one
 * sent when name, phone and address are alike; the other fields are not compared.
 */
const listOf = ({ params }: AddressForm, sent: Omit<DeliveryAddress, 'id'>) => ({
  name: '收货地址',
  watch: newest(Api.getAddressList, (row) => isLike(row, sent, 'name', 'phone', 'address')),
  refresh: () => params.updateAddressList(),
})

export const addAddressUrl =
  (address: Omit<DeliveryAddress, 'id'>, form: AddressForm): Thunk =>
  () =>
    ask(() => submitOnce(form, listOf(form, address), Api.addAddressUrl, address), {
      // No event here: a new address cannot yet be held by an order.
      done: () => saved('新增成功', form),
    })

export const editAddressUrl =
  (address: DeliveryAddress, form: AddressForm): Thunk =>
  () =>
    ask(() => Api.editAddressUrl(address), {
      done(data) {
        // Passes on the address from the reply, not the one that was sent.
        tell(data)
        saved('修改成功', form)
      },
    })

type AddressRows = Pick<Screen<{ addressData: DeliveryAddress[] }>, 'state' | 'setState'>

export const deleteAddressUrl =
  (id: Id, screen: AddressRows, reload: () => void): Thunk =>
  () =>
    ask(() => Api.deleteAddressUrl(undefined, id), {
      done() {
        Tool.showSucToast('删除成功')
        // Reads the rows when the reply comes, not when delete was pressed, so changes made in
        // between are kept.
        screen.setState({ addressData: screen.state.addressData.filter((row) => row.id !== id) })
        // The rows behind it have moved up: the next page would leave one out.
        reload()
        // Only the id is left to tell: for id 7 the event carries
        // {"deleted":true,"data":{"id":7}}.
        tell({ id }, true)
      },
    })

export const setDefaultAddress =
  (id: Id, screen: AddressRows): Thunk =>
  () =>
    ask(() => Api.setDefaultAddress(undefined, `${id}/default`), {
      done(data) {
        Tool.showSucToast('设置成功')
        // Rewrites the flag on every row, since only one address can be the default: with ids 1,
        // 2, 3 and id 2 chosen, the flags become false, true, false.
        screen.setState({ addressData: screen.state.addressData.map((row) => ({ ...row, isDefault: row.id === id })) })
        tell(data)
      },
    })

/** Fills in the address that the user has made the default. */
export const getDefaultAddress =
  (screen: Pick<Screen<{ addressData: DeliveryAddress | null }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getDefaultAddress(), {
      toast: () => {},
      done(addressData) {
        // A user without a default address gets an empty reply, and the screen then keeps what it
        // had.
        if (addressData) screen.setState({ addressData })
      },
    })
