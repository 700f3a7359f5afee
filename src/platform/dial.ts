import { Linking } from 'react-native'
import { Tool } from '@/service/Tool'

/** Hands a number to the phone's dialler. Only trying tells whether there is one: Android keeps that from apps. */
export const dial = (phone: string) =>
  Linking.openURL(`tel:${phone}`).catch(() => Tool.showToast('该设备不支持拨打电话'))
