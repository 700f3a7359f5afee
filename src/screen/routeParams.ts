import type { LoginRoutes } from '@/page/login/routes'
import type { PickerRoutes } from '@/page/pickers/routes'

/**
 * The parameters of every route, joined from the areas. Each area describes its own in
 * `src/page/<area>/routes.ts` and is named here once.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams extends LoginRoutes, PickerRoutes {}
