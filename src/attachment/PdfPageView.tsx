import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { PdfPages } from './PdfPages'

export interface PdfPagesProps {
  /** The address of the file. */
  source: string
  /** Hears the page in sight, counted from 1, and how many there are. */
  turned: (page: number, count: number) => void
}

/** The pages of a PDF file, and under them which one is in sight. */
export function PdfPageView({ source }: { source: string }) {
  const [[page, count], setPlace] = useState([0, 0])
  return (
    <View style={styles.view}>
      <PdfPages source={source} turned={(page, count) => setPlace([page, count])} />
      <View style={styles.bar}>
        <Text style={styles.place}>{`当前第 ${page} 页，共 ${count} 页`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  bar: { height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  place: { fontSize: 14, color: Color.rowText },
})
