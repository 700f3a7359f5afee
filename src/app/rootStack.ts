import { rootNavigation } from '@/screen/navigation'
import type { RouteName } from '@/service/routes'
import { pageStay } from './pageStay'

/** Leaves this page alone on the stack, mounted anew; a page with a tab bar can start on another tab. */
export function startAgainWith(page: RouteName, tab?: string) {
  if (!rootNavigation.isReady()) return
  pageStay.unreported(() =>
    rootNavigation.resetRoot({ routes: [{ name: page, params: tab ? { screen: tab } : undefined }] }),
  )
}
