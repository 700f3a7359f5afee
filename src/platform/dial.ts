import { Linking } from 'react-native'
import { Tool } from '@/service/Tool'

/** Hands a number to the phone's dialler. */
export async function dial(phone: string) {
  const address = `tel:${phone}`
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address)
    else Tool.showToast('该设备不支持拨打电话')
  } catch (failure) {
    Tool.showToast((failure as Error).message)
  }
}
