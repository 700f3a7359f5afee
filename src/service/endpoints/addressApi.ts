import { get, post, put, remove } from '../endpoint'

/** Delivery addresses. */
export const addressApi = {
  getAddressList: get('/v1/mall/deliveryaddress/page'),
  addAddressUrl: post('/v1/mall/deliveryaddress'),
  editAddressUrl: put('/v1/mall/deliveryaddress'),
  deleteAddressUrl: remove('/v1/mall/deliveryaddress/'), // id
  getAddressDetail: get('/v1/mall/deliveryaddress/'),
  setDefaultAddress: put('/v1/mall/deliveryaddress/'), // id + /default
  getDefaultAddress: get('/v1/mall/deliveryaddress/default'),
}
