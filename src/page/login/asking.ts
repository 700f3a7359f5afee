import type { Screen } from '@/screen/useScreen'
import { device } from '@/service/device'

/** A page that a login starts from: the answer opens the next one. */
export type LoginScreen = Pick<Screen, 'navigation'>

export const codeSent = '验证码已发送，请查收'

/** What every login tells of the device. */
export const deviceFields = () =>
  new Promise<{ device: string; deviceInfo: string }>((resolve) =>
    device.native.getDeviceId((deviceInfo) => resolve({ device: device.os.toUpperCase(), deviceInfo })),
  )
