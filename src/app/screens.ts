import type { ComponentType } from 'react'
import { routes } from '@/screen/routeNames'
import type { Area, RouteName } from '@/screen/routeNames'

type Pages = { [Name in Area]: () => Promise<Partial<Record<(typeof routes)[Name][number], ComponentType>>> }

/**
 * How the code of each area's pages is fetched: together, when the first of them opens. The bundler puts whatever two
 * of these parts share into the code that is loaded before the first screen, so one part for each page would make the
 * start slower with every page.
 */
const areas: Partial<Pages> = {
  pickers: () => import('@/page/pickers/pages'),
  attachment: () => import('@/attachment/pages'),
  login: () => import('@/page/login/pages'),
  home: () => import('@/page/home/pages'),
  approval: () => import('@/page/approval/pages'),
  payment: () => import('@/page/payment/pages'),
  document: () => import('@/page/document/pages'),
  contact: () => import('@/page/contact/pages'),
  shop: () => import('@/page/shop/pages'),
  notebook: () => import('@/page/notebook/pages'),
  mine: () => import('@/page/mine/pages'),
  samples: () => import('@/page/samples/pages'),
}

/** Fetches a page by its route; nothing when no area has built it yet. */
export function pageLoader(name: RouteName): (() => Promise<ComponentType | undefined>) | undefined {
  const [area] = Object.entries(routes).find(([, names]) => (names as readonly string[]).includes(name)) ?? []
  const load = areas[area as Area] as (() => Promise<Record<string, ComponentType>>) | undefined
  return load && (() => load().then((pages) => pages[name]))
}
