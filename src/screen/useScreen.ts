import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import type { Ref } from 'react'
import { useDispatch } from 'react-redux'
import { deviceEvents } from '@/service/events'
import type { EventName, Events } from '@/service/events'
import type { Dispatch } from '@/store/createAppStore'
import { pageNavigation } from './navigation'
import type { LibraryNavigation, Navigation } from './navigation'

/** What handlers, actions and late replies get of a page. Its identity never changes. */
export interface Screen<State extends object = object, Params = unknown> {
  /** The latest state, also in a late reply. */
  readonly state: Readonly<State>
  /** Merges the patch; does nothing once the page is gone. */
  setState(patch: Partial<State>): void
  readonly params: Params
  readonly navigation: Navigation
  readonly dispatch: Dispatch
  /** Hears the event until the page is gone. */
  listen<E extends EventName>(event: E, heard: (payload: Events[E]) => void): void
  /** Runs once after the time, unless the page is gone by then. */
  later(ms: number, run: () => void): void
  /** Runs again and again until the page is gone or the returned function is called. */
  every(ms: number, run: () => void): () => void
  readonly isGone: boolean
}

/** Binds the pop-ups and functions that actions call by name: `ref={screen.part('bankMenu')}`. */
export interface Binds<Parts extends object> {
  // As a `Ref`, so that a menu learns the type of its rows from it.
  part<Name extends keyof Parts>(name: Name): Ref<Parts[Name]>
}

/** Keeps what is bound on the handle itself. */
export function partsOf<Parts extends object>(handle: object): Binds<Parts>['part'] {
  const binders = new Map<keyof Parts, Ref<never>>()
  return (name) => {
    // A late reply may still open a pop-up of a page that is gone: it finds it, and nothing is seen.
    const bind =
      binders.get(name) ??
      ((it: object | null) => {
        if (it) Object.assign(handle, { [name]: it })
      })
    binders.set(name, bind as Ref<never>)
    return bind as Ref<never>
  }
}

type OpenedScreen<State extends object, Params, Parts extends object> = Screen<State, Params> & Parts & Binds<Parts>

function createPage<State extends object, Params, Parts extends object>(
  initial: State | ((params: Params) => State),
  params: Params,
  library: LibraryNavigation,
  dispatch: Dispatch,
) {
  const endings = new Set<() => void>()
  const page = {
    state: typeof initial === 'function' ? initial(params) : initial,
    params,
    library,
    gone: false,
    draw: (_state: State) => {},
    open() {
      page.gone = false
    },
    end() {
      page.gone = true
      for (const ending of [...endings]) ending()
      endings.clear()
    },
  }
  /**
   * Begins something that ends with the page, and answers a function that ends it now. A page that is gone begins
   * nothing.
   */
  const until = (begin: () => () => void) => {
    if (page.gone) return () => {}
    const ending = begin()
    endings.add(ending)
    return () => {
      endings.delete(ending)
      ending()
    }
  }
  const screen = {
    get state() {
      return page.state
    },
    get params() {
      return page.params
    },
    get isGone() {
      return page.gone
    },
    navigation: pageNavigation(() => page.library),
    dispatch,
    setState(patch: Partial<State>) {
      if (page.gone) return
      page.state = { ...page.state, ...patch }
      page.draw(page.state)
    },
    listen<E extends EventName>(event: E, heard: (payload: Events[E]) => void) {
      until(() => deviceEvents.listen(event, heard))
    },
    later(ms: number, run: () => void) {
      const stop = until(() => {
        const timer = setTimeout(() => {
          stop()
          run()
        }, ms)
        return () => clearTimeout(timer)
      })
    },
    every(ms: number, run: () => void) {
      return until(() => {
        const timer = setInterval(run, ms)
        return () => clearInterval(timer)
      })
    },
  }
  Object.assign(screen, { part: partsOf<Parts>(screen) })
  return { page, screen: screen as unknown as OpenedScreen<State, Params, Parts> }
}

const noParams = {}

/**
 * The state and the handle of one page. Draw from `state`; use `screen` in handlers, actions and late
 * replies. `opened` runs once when the page is there, and everything it starts through `screen` ends with the page.
 */
export function useScreen<State extends object, Params = Record<string, never>, Parts extends object = object>(
  initial: State | ((params: Params) => State),
  opened?: (screen: OpenedScreen<State, Params, Parts>) => void,
): readonly [state: Readonly<State>, screen: OpenedScreen<State, Params, Parts>] {
  const library = useNavigation() as unknown as LibraryNavigation
  const params = (useRoute().params ?? noParams) as Params
  const dispatch = useDispatch<Dispatch>()
  const [{ page, screen }] = useState(() => createPage<State, Params, Parts>(initial, params, library, dispatch))
  const [state, draw] = useState(page.state)
  const [, drawAgain] = useState({})

  useLayoutEffect(() => {
    const isOutdated = page.params !== params
    Object.assign(page, { params, library, draw })
    // What was just drawn from `screen.params` still shows those before.
    if (isOutdated) drawAgain({})
  }, [page, params, library])
  useEffect(() => {
    page.open()
    if (page.state !== state) draw(page.state)
    opened?.(screen)
    return () => page.end()
    // The page opens once: later versions of `opened` see the same handle.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])
  return [state, screen] as const
}
