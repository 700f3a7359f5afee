import { useRoute } from '@react-navigation/native'
import { Component, useEffect, useState } from 'react'
import type { ComponentType, ReactNode } from 'react'
import { guardPresses } from '@/platform/pressGuard'
import { log } from '@/service/log'
import { NothingToShow, PageTrouble, PageWait } from './PageTrouble'

/**
 * A page whose code is fetched when it is first opened.
 * Not React's own `lazy`: its waiting view stays for 300 ms at least, also when the code is there at once.
 */
export function lazyPage(load: () => Promise<ComponentType | undefined>): ComponentType {
  let Page: ComponentType | undefined
  return function LazyPage() {
    const { params } = useRoute()
    const [state, setState] = useState<'loading' | 'failed' | 'ready'>(Page ? 'ready' : 'loading')
    useEffect(() => {
      if (state !== 'loading') return
      load().then(
        (page) => {
          Page = page
          guardPresses()
          setState('ready')
        },
        () => setState('failed'),
      )
    }, [state])
    if (state === 'failed') return <PageTrouble reload={() => setState('loading')} />
    if (!Page) return <PageWait />
    return (
      <PageBoundary isOfNothing={!params}>
        <Page />
      </PageBoundary>
    )
  }
}

interface PageBoundaryProps {
  /** The page was opened without saying what it is to show. */
  isOfNothing: boolean
  children: ReactNode
}

/** A fault in one page leaves the others alone: the page can be tried again or left. */
class PageBoundary extends Component<PageBoundaryProps> {
  override state = { broken: false }
  static getDerivedStateFromError = () => ({ broken: true })

  override componentDidCatch(error: Error) {
    log('页面出错: ', error)
  }

  override render() {
    if (!this.state.broken) return this.props.children
    if (this.props.isOfNothing) return <NothingToShow />
    return <PageTrouble text="系统出错，请重试" reload={() => this.setState({ broken: false })} />
  }
}
