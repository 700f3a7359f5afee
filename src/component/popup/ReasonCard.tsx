/*
 * Draws a card with a title, an input for a reason and two buttons, and keeps no state of its own.
 * The text lives with the caller: each edit goes out through `change` and has to come back as
 * `reason`. Neither button closes anything by itself; that is left to `cancel` and `confirm`.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text, TextInput } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface ReasonCardProps {
  title: string
  /** Only the hint in the input says so: whoever shows the card checks the reason. */
  need: boolean
  /**
   * What the input shows. If the caller does not store what `change` reports, the typing does not
   * last.
   */
  reason: string
  change: (reason: string) => void
  cancel: () => void
  /**
   * Gets no text: the caller reads the reason from its own state, and it may still be empty here
   * even with `need` set.
   */
  confirm: () => void
}

/** Asks to confirm a decision, and for its reason. Stands in a `Popup`. */
export const ReasonCard = ({ title, need, reason, change, cancel, confirm }: ReasonCardProps) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <TextInput
      value={reason}
      onChangeText={change}
      multiline
      placeholder={`请输入原因${need ? '（必填）' : '（选填）'}`}
      placeholderTextColor={Color.quietGray}
      style={styles.input}
    />
    <View style={styles.buttons}>
      <TextButton title="取消" onPress={cancel} bgStyle={styles.button} textStyle={styles.cancel} />
      <View style={styles.between} />
      <TextButton title="确定" onPress={confirm} bgStyle={styles.button} textStyle={styles.confirm} />
    </View>
  </View>
)

/**
 * Shared by the border above the buttons and the divider between them, so that both look like one
 * line.
 */
const line = Color.paleGray

/**
 * The two buttons share evenly what the divider of 0.5 leaves of the row.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '80%', borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  title: { ...bold, margin: 20, fontSize: 16, lineHeight: 23, textAlign: 'center', color: Color.rowText },
  input: {
    height: 80,
    marginHorizontal: 20,
    marginBottom: 20,
    padding: 10,
    borderRadius: 6,
    fontSize: 15,
    lineHeight: 21,
    textAlignVertical: 'top',
    color: Color.rowText,
    backgroundColor: '#f6f7fa',
  },
  buttons: { flexDirection: 'row', height: 45, borderTopWidth: 0.5, borderTopColor: line },
  button: { flex: 1 },
  between: { width: 0.5, backgroundColor: line },
  cancel: { ...bold, fontSize: 16, color: Color.grayText },
  confirm: { ...bold, fontSize: 16, color: Color.themeColor },
})
