import { Api } from './Api'
import { AuthTool } from './AuthTool'
import { Color } from './Color'
import { ComputeUtils } from './ComputeUtils'
import { DateTool } from './DateTool'
import { deepCopy } from './deepCopy'
import { device } from './device'
import { deviceEvents } from './events'
import { MQTTClient } from './liveEvents'
import { pattern } from './pattern'
import { Push } from './push'
import { ReportTool } from './ReportTool'
import { session } from './session'
import { StatusTool } from './StatusTool'
import { StoreUtils } from './StoreUtils'
import { Tool } from './Tool'

/** What knows the screens and so has to come from the caller. */
interface ScreenSide {
  openRoute: (name: never, ...params: never[]) => boolean
  openPages: () => { name: string }[]
  systemAlert: (title: string, message?: string) => void
  CardBag: object
  MessageJump?: object
}

/**
 * Puts the services on the global object too, for browser tests and for whoever looks into the running app. The code
 * itself imports them.
 */
export function installGlobals(screenSide: ScreenSide) {
  Object.assign(globalThis, {
    Api,
    Tool,
    ComputeUtils,
    StatusTool,
    AuthTool,
    StoreUtils,
    DateTool,
    ReportTool,
    pattern,
    Color,
    Push,
    MQTTClient,
    deviceEvents,
    deepCopy,
    screenW: device.width,
    screenH: device.height,
    ...screenSide,
  })
  for (const name of Object.keys(session) as (keyof typeof session)[]) {
    Object.defineProperty(globalThis, name, {
      configurable: true,
      get: () => session[name],
      set(value: string) {
        session[name] = value
      },
    })
  }
}
