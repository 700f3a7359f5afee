import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { PageLoading } from './PageLoading'
import { webAddress } from './webPage'
import type { WebFrameProps } from './webPage'

/** Shows a web page inside a page of the app. */
export function WebFrame({ source = { html: '' }, untrusted = false, style }: WebFrameProps) {
  const page = typeof source === 'object' && 'html' in source ? source : { uri: webAddress(source) ?? 'about:blank' }
  return (
    <WebView
      source={page}
      style={[styles.frame, style]}
      originWhitelist={['*']}
      mixedContentMode="always"
      javaScriptEnabled={!untrusted}
      domStorageEnabled={!untrusted}
      scalesPageToFit
      startInLoadingState
      renderLoading={PageLoading}
    />
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'transparent' },
})
