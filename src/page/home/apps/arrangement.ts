import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { keepRecord } from '@/service/storage'
import type { WorkAppArrangement, WorkAppTile } from '@/service/workApps'
import { allApps } from './catalogue'

/** What the grid, the page of all apps and the editor hand on to one another. */
export interface AppLists extends Pick<WorkAppArrangement, 'dragData' | 'billData' | 'defaultData'> {
  /** The types of documents that the company offers. */
  workData: WorkAppTile[]
}

const mostShown = 14
const mostTapped = 12

const holds = (apps: readonly WorkAppTile[], { name }: WorkAppTile) => apps.some((each) => each.name === name)
const isDocument = ({ id }: WorkAppTile) => id !== undefined
const withAll = (apps: readonly WorkAppTile[]) => [...apps.filter(({ name }) => name !== allApps.name), allApps]

/** What the home page shows of a kept arrangement. */
export const shownApps = ({ touch, dragData, billData, defaultData }: Partial<WorkAppArrangement>) =>
  withAll(touch ? (dragData ?? []) : [...(billData ?? []), ...(defaultData ?? [])])

/**
 * Brings the apps shown and the types of documents that the company offers together. The user's own arrangement stands
 * as long as the types are those of last time, and none of another company is among them.
 */
export function mergeTypes(shown: readonly WorkAppTile[], types: readonly WorkAppTile[], lastIds: readonly unknown[]) {
  const ids = types.map(({ id }) => id)
  const unchanged = shown.length > 0 && ids.join() === lastIds.join()
  const stands = unchanged && shown.every((app) => !isDocument(app) || ids.includes(app.id))
  const apps = stands ? shown : [...types, ...shown.filter((app) => !isDocument(app) && app.name !== allApps.name)]
  return withAll(apps.slice(0, mostShown))
}

/** An app that was opened comes first among the user's own; nothing when it is one of them already. */
export function withTapped(apps: readonly WorkAppTile[], tapped: WorkAppTile): WorkAppTile[] | undefined {
  if (holds(apps, tapped)) return undefined
  // A longer arrangement comes from the editor and keeps its length.
  return [tapped, ...apps].slice(0, Math.max(mostTapped, apps.length))
}

/** The editor's apps: the user's own, and those that are left to choose from. */
export interface Editing {
  own: WorkAppTile[]
  left: WorkAppTile[]
}

export const startEditing = (own: readonly WorkAppTile[], offered: readonly WorkAppTile[]): Editing => ({
  own: [...own],
  left: offered.filter((app) => !holds(own, app)),
})

/** Answers the new state, or the text that says why it stays. */
export function addApp({ own, left }: Editing, app: WorkAppTile): Editing | string {
  if (own.length >= mostShown) return `最多添加${mostShown}个应用`
  if (holds(own, app)) return { own, left }
  return { own: [...own, app], left: left.filter((each) => each !== app) }
}

export function removeApp({ own, left }: Editing, app: WorkAppTile): Editing | string {
  if (own.length <= 1) return '最少添加1个应用'
  return { own: own.filter((each) => each !== app), left: holds(left, app) ? left : [...left, app] }
}

/** What the editor keeps. The home page shows the documents first, then the others. */
export const editedArrangement = (own: WorkAppTile[], userId?: number): WorkAppArrangement => ({
  dragData: own,
  billData: own.filter((app) => !app.default),
  defaultData: own.filter((app) => app.default),
  userId,
  touch: false,
})

/** Keeps the user's apps on the device and shows them on the home page. */
export function keepArrangement(apps: WorkAppArrangement) {
  keepRecord(Constants.Work_CompleteApp_Key, apps)
  deviceEvents.emit('Notify_Refresh_WorkPage_Drag', apps)
}
