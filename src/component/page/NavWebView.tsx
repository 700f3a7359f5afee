import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { log } from '@/service/log'
import { Page } from './Page'
import { NothingToShow } from './PageTrouble'
import { WebFrame } from './WebFrame'
import type { PageSource } from './webPage'

/** Shows one web page under its title. */
export function NavWebView() {
  const { params } = useRoute()
  const [{ title = '', url }] = useState((params ?? {}) as { title?: string; url?: PageSource })
  // The address stays out of the log: that of a web report carries the access token.
  useEffect(() => log(title), [title])
  if (!url) return <NothingToShow />
  return (
    <Page title={title}>
      <WebFrame title={title || '网页'} source={url} />
    </Page>
  )
}
