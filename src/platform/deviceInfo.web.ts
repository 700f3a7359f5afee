import { expo } from '../../app.json'
import type { DeviceInfo } from '@/service/Constants/sessionRecord'

export const deviceInfo = (): DeviceInfo => ({
  version: expo.version,
  deviceName: 'browser',
  systemName: navigator.platform,
  systemVersion: navigator.userAgent,
  uniqueId: '',
})
