import type { RouteName } from '@/service/routes'
import type { UserData } from '@/service/UserData'

/** Replies that still wait for a code, a name or a company are kept as well: half a login is no login. */
export function isSignedIn(user: UserData | undefined): user is UserData {
  if (!user || ['NONE', 'CAPTCHA', 'PERFECT', 'NO_CORP'].includes(user.status ?? '')) return false
  return Boolean(user.corp) || !user.corporations?.length
}

/** The page that the app starts with. The guide comes first, whoever is signed in. */
export function firstRoute(guideFlag: string | null, user: UserData | undefined): RouteName {
  if (guideFlag !== '1') return 'WelcomeGuide'
  return isSignedIn(user) ? 'MainTab' : 'LoginIndex'
}
