/*
 * Fills the same record from the app's manifest and the browser's `navigator`.
 */
import type { DeviceInfo } from '@/service/Constants/sessionRecord'
import { expo } from '../../app.json'

export const deviceInfo = (): DeviceInfo => ({
  version: expo.version,
  deviceName: 'browser',
  systemName: navigator.platform,
  systemVersion: navigator.userAgent,
  uniqueId: '',
})
