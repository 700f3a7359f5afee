import { StatusBar, StyleSheet, View } from 'react-native'
import { WebFrame } from '@/component/page/WebFrame'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { reportAddress } from './reportAddress'

/** The index of the company's web reports. */
export const ReportTabPage = () => (
  <View style={styles.page}>
    <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
    <View style={[styles.strip, { height: Constants.statusBarHeight }]} />
    <WebFrame source={reportAddress('/report', false)} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  strip: { backgroundColor: Color.themeColor },
})
