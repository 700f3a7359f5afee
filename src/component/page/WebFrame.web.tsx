import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageLoading } from './PageLoading'
import { webAddress } from './webPage'
import type { WebFrameProps } from './webPage'

/** No page may lead the whole app elsewhere. */
const rights = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads'

/** Browser half: see the phone's. */
export function WebFrame({ source = { html: '' }, untrusted = false, style }: WebFrameProps) {
  const [loaded, setLoaded] = useState<WebFrameProps['source']>()
  const page =
    typeof source === 'object' && 'html' in source
      ? { srcDoc: source.html, sandbox: '' }
      : { src: webAddress(source, location.href), sandbox: untrusted ? '' : rights }
  const key = page.srcDoc ?? page.src
  return (
    <View style={[styles.frame, style]}>
      <iframe {...page} style={fills} onLoad={() => setLoaded(key)} />
      {loaded !== key && <PageLoading />}
    </View>
  )
}

const fills = { flex: 1, border: 0, backgroundColor: 'white' }

const styles = StyleSheet.create({
  frame: { flex: 1 },
})
