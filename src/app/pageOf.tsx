import type { ComponentType } from 'react'
import { lazyPage } from '@/component/page/lazyPage'
import type { RouteName } from '@/service/routes'
import { pageLoader } from './screens'

/** The component that the stack shows for a route. */
export const pageOf = (name: RouteName): ComponentType => lazyPage(pageLoader(name))
