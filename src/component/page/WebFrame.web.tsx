import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageLoading } from './PageLoading'
import { useFrameTrouble } from './useFrameTrouble'
import { webAddress } from './webPage'
import type { WebFrameProps } from './webPage'

/** No page may lead the whole app elsewhere. */
const rights = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads'

/** Browser half: see the phone's. */
export function WebFrame({ title, source = { html: '' }, untrusted = false, style }: WebFrameProps) {
  const [loaded, setLoaded] = useState<WebFrameProps['source']>()
  const page =
    typeof source === 'object' && 'html' in source
      ? { srcDoc: source.html, sandbox: '' }
      : { src: webAddress(source, location.href), sandbox: untrusted ? '' : rights }
  const key = page.srcDoc ?? page.src
  const [trouble, failed] = useFrameTrouble(page.src)
  const isReached = useReached(trouble ? undefined : page.src, failed)
  return (
    <View style={[styles.frame, style]}>
      {(page.srcDoc || isReached) && <iframe {...page} title={title} style={fills} onLoad={() => setLoaded(key)} />}
      {trouble || (loaded !== key && <PageLoading />)}
    </View>
  )
}

/** A frame does not tell whether its page came: the address is tried first. */
function useReached(address: string | undefined, failed: () => void) {
  const [reached, setReached] = useState<string>()
  const fail = useEffectEvent(failed)
  useEffect(() => {
    if (!address) return
    const left = new AbortController()
    const asked = fetch(address, { method: 'HEAD', mode: 'no-cors', signal: left.signal })
    asked.then(
      // Of another host's answer the browser tells only that there is one.
      ({ status }) => (status >= 500 ? fail() : setReached(address)),
      () => {
        if (!left.signal.aborted) fail()
      },
    )
    return () => left.abort()
  }, [address])
  return address !== undefined && reached === address
}

const fills = { flex: 1, border: 0, backgroundColor: 'white' }

const styles = StyleSheet.create({
  frame: { flex: 1 },
})
