import { Component, useEffect, useState } from 'react'
import type { ComponentType, ReactNode } from 'react'
import type { RouteName } from '@/screen/routeNames'
import { Placeholder } from './Placeholder'
import { PageTrouble, PageWait } from './PageTrouble'
import { screens } from './screens'

/**
 * The component that the stack shows for a route. Its code is fetched when the page is first opened.
 * Not React's own `lazy`: its waiting view stays for 300 ms at least, also when the code is there at once.
 */
export function pageOf(name: RouteName): ComponentType {
  const load = screens[name] as (() => Promise<Record<string, ComponentType>>) | undefined
  if (!load) return Placeholder
  let Page: ComponentType | undefined
  return function Route() {
    const [state, setState] = useState<'loading' | 'failed' | 'ready'>(Page ? 'ready' : 'loading')
    useEffect(() => {
      if (state !== 'loading') return
      load().then(
        (file) => {
          Page = file[name]
          setState('ready')
        },
        () => setState('failed'),
      )
    }, [state])
    if (state === 'failed') return <PageTrouble reload={() => setState('loading')} />
    if (!Page) return <PageWait />
    return (
      <PageBoundary>
        <Page />
      </PageBoundary>
    )
  }
}

/** A fault in one page leaves the others alone: the page can be tried again or left. */
class PageBoundary extends Component<{ children: ReactNode }> {
  override state = { broken: false }
  static getDerivedStateFromError = () => ({ broken: true })

  override render() {
    if (!this.state.broken) return this.props.children
    return <PageTrouble text="系统出错，请重试" reload={() => this.setState({ broken: false })} />
  }
}
