import type { UserData } from '../UserData'

export interface DeviceInfo {
  version: string
  deviceName: string
  systemName: string
  systemVersion: string
  uniqueId: string
}

/** The values that change while the app runs; all others of the table are fixed. */
export interface SessionRecord {
  userData: UserData | null
  deviceId: string
  deviceInfo: DeviceInfo | null
  WeChatOpenId: string
  WeChatUnionid: string
  /** The tab pressed last. */
  tabName: string
  /** Whether the access token may be sent. */
  Token_Valid: boolean
  Laebl_Default: string
  // Sizes of the device's screen; these hold until the device has told its own.
  navHeight: number
  statusBarHeight: number
  navMargin: number
  tabSafeHeight: number
  tabMarginHeight: number
}

export const sessionRecord: SessionRecord = {
  userData: null,
  deviceId: '',
  deviceInfo: null,
  WeChatOpenId: '',
  WeChatUnionid: '',
  tabName: 'Index',
  Token_Valid: true,
  Laebl_Default: 'Default',
  navHeight: 64,
  statusBarHeight: 20,
  navMargin: 20,
  tabSafeHeight: 0,
  tabMarginHeight: 10,
}

export const tabHeight = 49
