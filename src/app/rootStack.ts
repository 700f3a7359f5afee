import { rootNavigation } from '@/screen/navigation'
import type { RouteName } from '@/service/routes'
import { pageStay } from './pageStay'

/** Leaves this page alone on the stack, mounted anew. */
export function startAgainWith(page: RouteName) {
  if (!rootNavigation.isReady()) return
  pageStay.unreported(() => rootNavigation.resetRoot({ routes: [{ name: page }] }))
}
