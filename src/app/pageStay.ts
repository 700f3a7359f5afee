import { userTrace } from '@/page/login/UserActions'
import { openPages, rootNavigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'
import type { Dispatch } from '@/store/createAppStore'

const step = 100
let reporting = false
let unreported = false
let stay = 0
let ticking: ReturnType<typeof setInterval> | undefined
let shown = { page: '', depth: 0 }

const shownNow = () => ({
  page: rootNavigation.getCurrentRoute()?.name ?? '',
  depth: openPages().length,
})

/** Tells the service how long each page was looked at, in runs that began with a stored login. */
export const pageStay = {
  begin() {
    shown = shownNow()
    // Counted, not taken from the clock: a phone's timers rest while the app is in the background.
    ticking ??= setInterval(() => {
      stay += step
    }, step)
  },
  report() {
    reporting = true
  },
  stopReporting() {
    reporting = false
  },
  /** Changes the open pages without a report: nobody went from one to the other. */
  unreported(change: () => void) {
    unreported = true
    change()
  },
  /** To be called whenever the open pages have changed. */
  changed(dispatch: Dispatch) {
    const before = shown
    shown = shownNow()
    if (unreported || shown.depth === before.depth) {
      unreported = false
      return
    }
    if (reporting && session.accessToken && Constants.Token_Valid)
      void dispatch(userTrace(before.page, shown.page, stay))
    stay = 0
  },
}
