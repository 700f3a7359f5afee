import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/approval'

/** Lies over the row of a document that is above the company's fee standard. */
export function OverLimitStamp() {
  const { width } = useWindowDimensions()
  return (
    <View style={[styles.stamp, { left: width / 2 - 35 }]}>
      <Picture name="over_limit" width={70} height={55} />
    </View>
  )
}

const styles = StyleSheet.create({
  stamp: { position: 'absolute', bottom: 10, pointerEvents: 'none' },
})
