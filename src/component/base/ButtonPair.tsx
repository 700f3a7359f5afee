/*
 * Draws two buttons from pairs of title and action, passing both actions through `afterEditing`
 * before they reach a `TextButton`.
 */
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { afterEditing } from './editing'
import { bold } from './fonts'
import { TextButton } from './TextButton'

/**
 * A tuple, so the order counts: title first, then action.
 */
export type Button = readonly [title: string, onPress: () => void]

/** Two buttons of equal width at the lower edge of a page: the main one is filled, the other one outlined. */
export function ButtonPair({ other, main }: { other: Button; main: Button }) {
  // Only the names differ here; what makes a button the main one is its place on the right and its
  // fill.
  const [otherTitle, pressOther] = other
  const [title, press] = main
  return (
    <View style={styles.bar}>
      <TextButton
        title={otherTitle}
        onPress={afterEditing(pressOther)}
        bgStyle={[styles.button, styles.outlined]}
        textStyle={[styles.title, styles.blue]}
      />
      <TextButton title={title} onPress={afterEditing(press)} bgStyle={styles.button} textStyle={styles.title} />
    </View>
  )
}

/**
 * Both buttons have the border, so they keep the same size. `outlined` and `blue` override only
 * colours and must come after the shared styles in their lists.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 1, flexDirection: 'row', gap: 12, marginHorizontal: 15, marginVertical: 10 },
  button: {
    flex: 1,
    height: 45,
    borderWidth: 1,
    borderColor: Color.themeColor,
    borderRadius: 5,
    backgroundColor: Color.themeColor,
  },
  outlined: { backgroundColor: 'white' },
  title: { ...bold, fontSize: 17, color: 'white' },
  blue: { color: Color.themeColor },
})
