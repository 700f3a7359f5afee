/*
 * Describes the phone and the installed app from Expo's constants, with empty text where the
 * platform reports null.
 */
import * as Application from 'expo-application'
import * as Device from 'expo-device'
import type { DeviceInfo } from '@/service/Constants/sessionRecord'

export const deviceInfo = (): DeviceInfo => ({
  version: Application.nativeApplicationVersion ?? '',
  deviceName: Device.deviceName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  uniqueId: '',
})
