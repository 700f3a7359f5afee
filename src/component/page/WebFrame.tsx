import { Linking, StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { PageLoading } from './PageLoading'
import { useFrameTrouble } from './useFrameTrouble'
import { webAddress } from './webPage'
import type { WebFrameProps } from './webPage'

/**
 * A link to the dialler or to the app that pays is no page: in place of the shown one it would be a failure. It goes to
 * the system.
 */
function isPage({ url }: { url: string }) {
  if (/^(https?|about|data|blob|file):/i.test(url)) return true
  Linking.openURL(url).catch(() => {})
  return false
}

/** Shows a web page inside a page of the app. */
export function WebFrame({ source = { html: '' }, untrusted = false, style }: WebFrameProps) {
  const page = typeof source === 'object' && 'html' in source ? source : { uri: webAddress(source) ?? 'about:blank' }
  const [trouble, failed] = useFrameTrouble('uri' in page ? page.uri : undefined)
  if (trouble) return <View style={[styles.frame, style]}>{trouble}</View>
  return (
    <WebView
      source={page}
      style={[styles.frame, style]}
      originWhitelist={['*']}
      // An uploaded file opens no other app, and what an iPhone makes of an office file has addresses of its own.
      onShouldStartLoadWithRequest={untrusted ? undefined : isPage}
      // Android would hand links to a new window to its browser, where nobody is logged in.
      setSupportMultipleWindows={false}
      mixedContentMode="always"
      javaScriptEnabled={!untrusted}
      domStorageEnabled={!untrusted}
      scalesPageToFit
      startInLoadingState
      renderLoading={PageLoading}
      onError={failed}
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode >= 500) failed()
      }}
    />
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'transparent' },
})
