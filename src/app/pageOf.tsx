import type { ComponentType } from 'react'
import { lazyPage } from '@/component/page/lazyPage'
import type { RouteName } from '@/service/routes'
import { Placeholder } from './Placeholder'
import { pageLoader } from './screens'

/** The component that the stack shows for a route. A page that is not built yet opens a plain stand-in. */
export function pageOf(name: RouteName): ComponentType {
  const load = pageLoader(name)
  return load ? lazyPage(load) : Placeholder
}
