/*
 * Gives filter menus their common frame: titled sections that scroll, over a fixed row with the
 * reset and confirm buttons. `SearchPanel` passes what concerns opening, closing and size on to
 * `DropPanel` and keeps no choices itself; the owner holds them and passes the sections as
 * children. Taps that a section handles count at once even while the keyboard is up. `AmountRange`
 * is a ready content for a section, and reports both bounds whenever one changes.
 */
import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { amountText } from '@/component/row/amountText'
import { CommitInput } from '@/component/row/CommitInput'
import { Color } from '@/service/Color'
import { DropPanel } from './DropPanel'

/**
 * `style` is left out, so callers cannot restyle the panel, and `grows` is set after the spread,
 * so it holds whatever they pass: `height` is a minimum here, not a fixed size.
 */
interface SearchPanelProps extends Omit<ComponentProps<typeof DropPanel>, 'style'> {
  /** Takes back every choice; the panel stays open. */
  reset: () => void
  /**
   * Has to close the panel itself, as the button does nothing beyond this call.
   */
  confirm: () => void
}

/** A panel that narrows a list by several things at once, each in a `SearchSection`. */
export const SearchPanel = ({ reset, confirm, children, ...panel }: SearchPanelProps) => (
  <DropPanel {...panel} grows>
    <ScrollView contentContainerStyle={styles.sections} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    <View style={styles.buttons}>
      <TextButton title="重置" onPress={reset} bgStyle={styles.reset} textStyle={styles.text} />
      <TextButton title="确定" onPress={confirm} bgStyle={styles.confirm} textStyle={styles.text} />
    </View>
  </DropPanel>
)

interface SearchSectionProps {
  title: string
  /** Stands at the right end of the title's line. */
  aside?: ReactNode
  children: ReactNode
}

export const SearchSection = ({ title, aside, children }: SearchSectionProps) => (
  <View style={styles.section}>
    <SectionTitle text={title} size={14} style={styles.head}>
      {aside}
    </SectionTitle>
    {children}
  </View>
)

/**
 * The owner keeps both texts. An edit of one bound sends the other along as it was last passed in:
 * with "5" and "80", typing 10 as the lowest calls `change` with "10" and "80". Nothing here
 * compares the two, so the lowest may exceed the highest.
 */
interface AmountRangeProps {
  /** As they were typed. */
  least: string
  most: string
  change: (least: string, most: string) => void
}

/** The lowest and the highest amount of a filter. */
export const AmountRange = ({ least, most, change }: AmountRangeProps) => (
  <View style={styles.range}>
    <AmountBound name="最低金额" value={least} change={(text) => change(text, most)} />
    <Text style={styles.joint}>-</Text>
    <AmountBound name="最高金额" value={most} change={(text) => change(least, text)} />
  </View>
)

/**
 * One bound, controlled by its owner: what is typed shows up in `value` only after passing through
 * `take`.
 */
function AmountBound({ name, value, change }: { name: string; value: string; change: (text: string) => void }) {
  /** Services take "1,200" for no number, and leave the bound out. */
  const take = (typed: string) => {
    // Null means that the text is refused, and the bound keeps its last value. The test is for
    // null alone, because an empty text is a valid value that stands for no bound.
    const text = amountText(typed)
    if (text !== null) change(text)
  }
  // The name serves as a label too, since a placeholder is out of sight once an amount is there.
  return (
    <View style={styles.bound}>
      <Text style={styles.sign}>￥</Text>
      <CommitInput value={value} onChangeText={take} placeholder={name} aria-label={name} style={styles.input} />
    </View>
  )
}

/**
 * Equal `flex` gives each of the two buttons half of the width.
 */
const button = { flex: 1, height: 45 } as const

const styles = StyleSheet.create({
  sections: { gap: 16, paddingVertical: 14 },
  section: { gap: 12 },
  head: { marginHorizontal: 20 },
  buttons: { flexDirection: 'row' },
  reset: { ...button, backgroundColor: '#9eafff' },
  confirm: { ...button, backgroundColor: Color.themeColor },
  text: { ...bold, fontSize: 16, color: 'white' },
  range: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 20 },
  joint: { fontSize: 12, color: Color.rowText },
  bound: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 33,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Color.paleGray,
  },
  sign: { fontSize: 12, color: Color.rowText },
  input: { flex: 1, minWidth: 0, paddingVertical: 0, fontSize: 12, color: Color.rowText },
})
