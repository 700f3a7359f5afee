/*
 * Shows the web reports in a frame and decides on each focus whether to keep it or open it afresh.
 * An event only marks the frame as old; the next focus acts on the mark and clears it.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { WebFrame } from '@/component/page/WebFrame'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { reportAddress } from './reportAddress'

const address = () => reportAddress('/report', false)

/** The index of the company's web reports. In another session, or once money has moved, it opens anew. */
export function ReportTabPage() {
  const [source, setSource] = useState(address)
  const [opening, setOpening] = useState(0)
  // A ref, because marking the frame old must not redraw the page.
  const isOld = useRef(false)
  useEffect(() => deviceEvents.listen('Notify_Home_Data', () => (isOld.current = true)), [])
  // The callback must stay the same between renders, since useFocusEffect runs again whenever it
  // changes.
  const comeBack = useCallback(() => {
    setSource(address())
    // A new key, say 0 to 1, makes React discard the frame and mount another.
    if (isOld.current) setOpening((before) => before + 1)
    isOld.current = false
  }, [])
  useFocusEffect(comeBack)
  return (
    <View style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={[styles.strip, { height: Constants.statusBarHeight }]} />
      <WebFrame key={opening} title="报表" source={source} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  strip: { backgroundColor: Color.themeColor },
})
