import type { AttachmentRoutes } from '@/attachment/routes'
import type { LoginRoutes } from '@/page/login/routes'
import type { PickerRoutes } from '@/page/pickers/routes'

/**
 * The parameters of every route, joined from the areas. Each area describes its own in
 * `src/page/<area>/routes.ts` and is named here once.
 */
export interface RouteParams extends AttachmentRoutes, LoginRoutes, PickerRoutes {}
