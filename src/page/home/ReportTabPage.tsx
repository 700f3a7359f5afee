import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { WebFrame } from '@/component/page/WebFrame'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { reportAddress } from './reportAddress'

const address = () => reportAddress('/report', false)

/** The index of the company's web reports. It opens anew when the user comes back with another token. */
export function ReportTabPage() {
  const [source, setSource] = useState(address)
  useFocusEffect(useCallback(() => setSource(address()), []))
  return (
    <View style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={[styles.strip, { height: Constants.statusBarHeight }]} />
      <WebFrame title="报表" source={source} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  strip: { backgroundColor: Color.themeColor },
})
