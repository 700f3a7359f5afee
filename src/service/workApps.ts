import type { Id } from './ApiReply'
import type { TradeTemplate } from './endpoints/tradeApi'

/** One work app: delivered with the app, or a type of document that the company has configured. */
export interface WorkAppTile extends Partial<Pick<TradeTemplate, 'id' | 'type'>> {
  /** The text under the picture. Tiles without an `id` that share it are the same app. */
  name: string
  /** The name of a picture, or its address for a type of document. */
  icon: string
  /** The section in which it is offered. */
  key?: string
  /** Offered by the app itself. */
  default?: true
  nav?: string
}

/** The apps that the user has chosen, as the device keeps them. */
export interface WorkAppArrangement {
  dragData: WorkAppTile[]
  billData: WorkAppTile[]
  defaultData: WorkAppTile[]
  userId?: Id
  /** The company in which they were chosen. */
  corpId?: Id
  /** Written by a tap: `dragData` is shown. Otherwise the editor wrote it: `billData`, then `defaultData`. */
  touch: boolean
}
