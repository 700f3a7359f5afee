import type { ComponentType } from 'react'
import { lazyPage } from '@/component/lazyPage'
import type { RouteName } from '@/screen/routeNames'
import { Placeholder } from './Placeholder'
import { screens } from './screens'

/** The component that the stack shows for a route. */
export function pageOf(name: RouteName): ComponentType {
  const load = screens[name] as (() => Promise<Record<string, ComponentType>>) | undefined
  return load ? lazyPage(() => load().then((file) => file[name])) : Placeholder
}
