/*
 * Describes the operations on delivery addresses by method, path and types; nothing is sent from
 * here. A path that ends in "/" is completed by its caller, so appending `7/default` makes address
 * 7 the default.
 */
import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'

/** Where the goods of a shop order go. */
export interface DeliveryAddress {
  /**
   * Left out of the type for adding, but part of the body when editing.
   */
  id: Id
  name: string
  phone: string
  province: string
  city: string
  county: string
  address: string
  zipcode: string
  isDefault: boolean
}

/** Delivery addresses. */
export const addressApi = {
  getAddressList: get<Paged<DeliveryAddress> | null, { pageNum: number; pageSize: number }>(
    '/v1/mall/deliveryaddress/page',
  ),
  addAddressUrl: post<null, Omit<DeliveryAddress, 'id'>>('/v1/mall/deliveryaddress'),
  editAddressUrl: put<DeliveryAddress | null, DeliveryAddress>('/v1/mall/deliveryaddress'),
  deleteAddressUrl: remove('/v1/mall/deliveryaddress/'), // id
  getAddressDetail: get('/v1/mall/deliveryaddress/'),
  setDefaultAddress: put<DeliveryAddress | null>('/v1/mall/deliveryaddress/'), // id + /default
  getDefaultAddress: get<DeliveryAddress | null>('/v1/mall/deliveryaddress/default'),
}
