/*
 * Draws a title and a text input side by side and reports what is typed to the form around it. The
 * row keeps the shown text itself through `useHeldText`, while the form gets every change through
 * `onChangeText` and may store it in another shape.
 */
import { StyleSheet, View } from 'react-native'
import type { KeyboardTypeOptions } from 'react-native'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { CommitInput } from '@/component/row/CommitInput'
import { useHeldText } from '@/component/row/useHeldText'
import { Color } from '@/service/Color'

interface LoginInputRowProps {
  title: string
  placeholder: string
  /** Shows the red mark of a required row. */
  isRequest?: boolean
  /** What the row shows before the user types. */
  defaultValue?: string
  secureTextEntry?: boolean
  keyboardType?: KeyboardTypeOptions
  onChangeText: (text: string) => void
  /** The keyboard's own key for "done". */
  onSubmitEditing?: () => void
  width?: number
  /**
   * Set on the last row of a card, where a dividing line would have nothing to divide.
   */
  noBottonLine?: boolean
}

/** One labelled input of the login forms. */
export function LoginInputRow({
  title,
  isRequest = false,
  defaultValue,
  onChangeText,
  width,
  noBottonLine = false,
  ...input
}: LoginInputRowProps) {
  const [text, setText] = useHeldText(defaultValue)
  // Updates the shown text and the form together. The form's copy can differ: the account row
  // passes its text through `Tool.barePhone` before storing it.
  const take = (taken: string) => {
    setText(taken)
    onChangeText(taken)
  }
  return (
    <View style={[styles.row, { width }]}>
      <Text style={styles.title}>
        {isRequest && <Text style={styles.mark}>* </Text>}
        {title}
      </Text>
      <CommitInput {...input} value={text} onChangeText={take} aria-label={title} style={styles.input} />
      {!noBottonLine && <View style={styles.line} />}
    </View>
  )
}

/**
 * The line is positioned absolutely, so it takes no share of the flex row; the 25% minimum on the
 * title lines up the inputs of rows with short titles.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 15 },
  title: {
    ...medium,
    flexShrink: 0,
    minWidth: '25%',
    paddingRight: 6,
    fontSize: 15,
    lineHeight: 20,
    color: Color.text,
  },
  mark: { color: Color.red },
  input: { flex: 1, alignSelf: 'stretch', padding: 0, fontSize: 16, color: '#101010' },
  line: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e3e5ec',
  },
})
