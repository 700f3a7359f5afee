import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { keepRecord } from '@/service/storage'
import type { UserData } from '@/service/UserData'
import type { WorkAppArrangement, WorkAppTile } from '@/service/workApps'
import { allApps } from './catalogue'

/** What the grid, the page of all apps and the editor hand on to one another. */
export interface AppLists extends Pick<WorkAppArrangement, 'dragData' | 'billData' | 'defaultData'> {
  /** The types of documents that the company offers. */
  workData: WorkAppTile[]
}

const mostShown = 14
const mostTapped = 12

/** A type of documents stands for itself, also when it is called like another app. */
const isSame = (one: WorkAppTile, other: WorkAppTile) =>
  one.id === other.id && (isDocument(one) || one.name === other.name)
const holds = (apps: readonly WorkAppTile[], app: WorkAppTile) => apps.some((each) => isSame(each, app))
/** Names, pictures and forms are those of today. */
const asOffered = (apps: readonly WorkAppTile[], offered: readonly WorkAppTile[]) =>
  apps.map((app) => offered.find((each) => isSame(each, app)) ?? app)
const isDocument = ({ id }: WorkAppTile) => id !== undefined
const withAll = (apps: readonly WorkAppTile[]) => [...apps.filter(({ name }) => name !== allApps.name), allApps]

/** What the home page shows of an arrangement, and what it hands on. */
export const shownApps = ({ touch, dragData = [], billData = [], defaultData = [] }: Partial<WorkAppArrangement>) => ({
  appList: withAll(touch ? dragData : [...billData, ...defaultData]),
  billData,
  defaultData,
  /** The apps were chosen in this company. */
  isOurs: true,
})

/** What a user finds at the start: nothing of another user, and no types of documents of another company. */
export function restoreApps(
  kept: WorkAppArrangement | undefined,
  { userId, corp }: Partial<UserData>,
): Partial<ReturnType<typeof shownApps>> {
  if (!kept || kept.userId !== userId) return {}
  const apps = shownApps(kept)
  if (kept.corpId === undefined || kept.corpId === corp?.id) return apps
  return { ...apps, appList: apps.appList.filter((app) => !isDocument(app)), isOurs: false }
}

/**
 * Brings the apps shown and the types of documents that the company offers together. The user's arrangement stands as
 * long as the types are those of last time, or were those of another company, and all of its own are offered.
 */
export function mergeTypes(shown: readonly WorkAppTile[], types: readonly WorkAppTile[], lastIds: readonly unknown[]) {
  const ids: unknown[] = types.map(({ id }) => id)
  const wereOthers = lastIds.length > 0 && !lastIds.some((id) => ids.includes(id))
  const unchanged = wereOthers || ids.join() === lastIds.join()
  const stands = shown.length > 0 && unchanged && shown.every((app) => !isDocument(app) || ids.includes(app.id))
  const apps = stands
    ? asOffered(shown, types)
    : [...types, ...shown.filter((app) => !isDocument(app) && app.name !== allApps.name)]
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
  // Apps that were kept earlier lack where they are offered now.
  own: asOffered(own, offered),
  left: offered.filter((app) => !holds(own, app)),
})

/** Takes the types of documents that the company offers now. */
export const offerTypes = ({ own, left }: Editing, types: readonly WorkAppTile[]): Editing => ({
  own: asOffered(own, types),
  left: [...left.filter((app) => !isDocument(app)), ...types.filter((type) => !holds(own, type))],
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
export const editedApps = (own: WorkAppTile[]) => ({
  dragData: own,
  billData: own.filter((app) => !app.default),
  defaultData: own.filter((app) => app.default),
  touch: false,
})

/** Keeps the user's apps on the device and shows them on the home page. */
export function keepApps(apps: Omit<WorkAppArrangement, 'userId' | 'corpId'>) {
  const { userId, corp } = Constants.userData ?? {}
  const arrangement = { ...apps, userId, corpId: corp?.id }
  keepRecord(Constants.Work_CompleteApp_Key, arrangement)
  deviceEvents.emit('Notify_Refresh_WorkPage_Drag', arrangement)
}
