import { deviceInfo } from '@/platform/deviceInfo'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { readNotch } from '@/service/notch'
import { keep } from '@/service/storage'

/** Takes over what the device tells about itself. Until it answers, the values of `Constants` hold. */
export function readDevice() {
  const { native } = device
  if (device.os === 'ios') readNotch()
  else native.getStatusBarHeight((height) => Object.assign(Constants, below(height)))

  Constants.deviceInfo = deviceInfo()
  native.getDeviceId((id) => {
    Constants.deviceId = id
    Constants.deviceInfo = { ...deviceInfo(), uniqueId: id }
  })
  if (device.os === 'android') void offerAutoStart()
}

const below = (statusBar: number) => ({
  navHeight: 44 + statusBar,
  statusBarHeight: statusBar,
  navMargin: statusBar,
  tabSafeHeight: 0,
  tabMarginHeight: 10,
})

/** Phones that stop apps in the background also stop their messages: the first start shows where to allow them. */
async function offerAutoStart() {
  const key = Constants.key_Android_Auto_Start
  const offered = await device.storage.get(key).catch(() => '1')
  if (offered !== '1') device.native.settingAutoStart()
  keep(key, '1')
}
