import { StyleSheet, View } from 'react-native'
import { bandEnd } from './HomeTopBar'

/** Makes the top bar seem to go on behind the first block. */
export const BarEnd = () => (
  <View>
    <View style={styles.behind} />
  </View>
)

const styles = StyleSheet.create({
  behind: { position: 'absolute', top: 0, left: 0, right: 0, height: 32, backgroundColor: bandEnd },
})
