import { createNavigationContainerRef, StackActions } from '@react-navigation/native'
import { guardPresses } from '@/platform/pressGuard'
import type { RouteName, RouteParams } from '@/service/routes'

export type TabName = 'Home' | 'Approval' | 'Report' | 'Contacts' | 'Mine' | 'Work'
interface TabParams {
  Approval: { mineApply?: boolean } | undefined
}
type ParamsOfAny<Name extends RouteName | TabName> = Name extends keyof TabParams
  ? TabParams[Name]
  : Name extends RouteName
    ? RouteParams[Name]
    : Record<string, unknown> | undefined

type Given<Params> = undefined extends Params ? [params?: Params] : [params: Params]
/** What stands behind the name of a page or a tab that is opened. */
export type GivenTo<Name extends RouteName | TabName> = Given<ParamsOfAny<Name>>

/** What a page does with the stack. Only the page on top opens and closes pages. */
export interface Navigation {
  /**
   * Goes back to the page when it is already open, and gives it the new parameters too; else opens it on top. A page
   * that gets a callback always opens on top.
   */
  navigate<Name extends RouteName | TabName>(name: Name, ...params: GivenTo<Name>): void
  /** Opens one more page, also when the same route is open already. */
  push<Name extends RouteName>(name: Name, ...params: Given<RouteParams[Name]>): void
  /** Puts another page in the place of this one, also when others lie over it by now. */
  replace<Name extends RouteName>(name: Name, ...params: Given<RouteParams[Name]>): void
  /** Closes this page. */
  goBack(): void
  /** Does so after a moment in which the user reads how it ended. Until then no press begins it once more. */
  goBackAfter(ms: number): void
  /** Closes this page and others under it, that many in all. */
  pop(count: number): void
  popToTop(): void
  /**
   * Goes back to the open page of that name, which keeps its parameters but those named here. When there is none it
   * opens, in place of the topmost pages that are among `done`: there is no way back into what has come to its end.
   */
  backTo(name: string, done?: readonly RouteName[], params?: object): void
  /** Leaves only these pages open, the last one on top. */
  reset(...names: RouteName[]): void
  setParams(params: Record<string, unknown>): void
  isFocused(): boolean
}

/** What the navigation library hands to a page, as far as we use it. */
export interface LibraryNavigation {
  navigate(name: string, params?: object, options?: { pop?: boolean; merge?: boolean }): void
  goBack(): void
  canGoBack(): boolean
  isFocused(): boolean
  setParams(params: object): void
  dispatch(action: object): void
  getState(): { key: string; type: string }
  getParent(): LibraryNavigation | undefined
}

export const rootNavigation = createNavigationContainerRef<Record<string, object | undefined>>()

/** The pages on the stack, the one on top last. */
export const openPages = () => (rootNavigation.isReady() ? rootNavigation.getRootState()?.routes : undefined) ?? []

const bossTabs = ['Home', 'Approval', 'Report', 'Contacts', 'Mine']
const workTabs = ['Home', 'Approval', 'Work', 'Contacts', 'Mine']
/** The pages that hold a tab bar, with its tabs. */
const tabBars: Record<string, string[]> = {
  MainTab: bossTabs,
  EmployeeTab: workTabs,
  FinanceTab: workTabs,
  BossTab: bossTabs,
}

/** Whether the app has a page of that name: the service may name one that only a newer app knows. */
export const isRoute = (name: string | undefined): name is RouteName =>
  rootNavigation.getRootState()?.routeNames?.includes(name ?? '') ?? false

/** The page whose tab bar has this tab: the topmost open one, else the one that would be opened. */
function tabBarWith(tab: string) {
  const has = (page: string) => tabBars[page]?.includes(tab)
  return openPages().findLast(({ name }) => has(name))?.name ?? Object.keys(tabBars).find(has)
}

function navigateTo(from: Pick<LibraryNavigation, 'navigate'>, name: string, params?: object) {
  const back = { pop: true, merge: true }
  const bar = tabBarWith(name)
  if (bar) return from.navigate(bar, { screen: name, params, ...back }, back)
  // An older page may hold another record, and answers to another opener.
  const answers = Object.values(params ?? {}).some((value) => typeof value === 'function')
  from.navigate(name, params, { ...back, pop: !answers })
}

function backTo(from: LibraryNavigation, name: string, done: readonly string[] = [], params?: object) {
  const pages = openPages()
  const isOpen = pages.some((page) => page.name === name)
  const over = isOpen ? 0 : pages.length - 1 - pages.findLastIndex((page) => !done.includes(page.name))
  if (over > 1) rootNavigation.dispatch(StackActions.pop(over - 1))
  if (over) rootNavigation.dispatch(StackActions.replace(name, params))
  else navigateTo(from, name, params)
}

/** Leaves only these pages open, the last one on top. */
export function resetTo(...names: RouteName[]) {
  rootNavigation.resetRoot({ index: names.length - 1, routes: names.map((name) => ({ name })) })
}

/** The navigation of one page. Its identity never changes, so that late replies can use it. */
export function pageNavigation(library: () => LibraryNavigation): Navigation {
  // Whoever has moved on to another page no longer waits for what this one is about to open or close.
  const onTop = (act: () => void) => {
    if (library().isFocused()) act()
  }
  const close = (act: () => void) =>
    onTop(() => {
      if (library().canGoBack()) act()
    })
  const goBack = () => close(() => library().goBack())
  return {
    navigate: (name, ...[params]) => onTop(() => navigateTo(library(), name, params)),
    push: (name, ...[params]) => onTop(() => library().dispatch(StackActions.push(name, params))),
    replace: (name, ...[params]) =>
      library().dispatch({ ...StackActions.replace(name, params), target: library().getState().key }),
    goBack,
    goBackAfter(ms) {
      guardPresses(ms + 400)
      setTimeout(goBack, ms)
    },
    pop: (count) => close(() => library().dispatch(StackActions.pop(count))),
    popToTop: () => close(() => library().dispatch(StackActions.popToTop())),
    backTo: (name, done, params) => onTop(() => backTo(library(), name, done, params)),
    reset: resetTo,
    setParams: (params) => library().setParams(params),
    isFocused: () => library().isFocused(),
  }
}

/** For answers from other apps, which open their page whatever lies over the one that has asked. */
export const outerNavigation = pageNavigation(() => rootNavigation as unknown as LibraryNavigation)

/** Opens any page on top of the open ones, for code that belongs to no page. Says whether there is a stack yet. */
export function openRoute<Name extends RouteName>(name: Name, ...[params]: Given<RouteParams[Name]>): boolean {
  if (!rootNavigation.isReady()) return false
  rootNavigation.dispatch(StackActions.push(name, params))
  return true
}
