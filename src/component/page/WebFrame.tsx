import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { PageLoading } from './PageLoading'
import { useFrameTrouble } from './useFrameTrouble'
import { webAddress } from './webPage'
import type { WebFrameProps } from './webPage'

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
