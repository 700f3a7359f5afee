/*
 * Draws records as a virtualised list of plain rows of one fixed height and hands the pressed
 * record itself to `pick`. The caller supplies the wording through `text`, so a record needs
 * nothing but an optional `id`, which becomes its key; without one its index serves.
 */
import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { keepsFocus } from '@/component/base/editing'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'

interface PickListProps<Row> {
  rows: readonly Row[]
  text(row: Row): string
  textColor?: string
  pick(row: Row): void
  /** Stands in place of the rows when there are none. */
  empty?: ReactElement
}

/**
 * The row style and `getItemLayout` must share this height: the list finds row 3 at 3 * 50 = 150
 * without measuring it. Two text lines of 18 take 36 and still fit.
 */
const rowHeight = 50

/** Records as plain rows, of which one is picked. */
export function PickList<Row extends { id?: Id }>({
  rows,
  text,
  textColor = Color.text,
  pick,
  empty,
}: PickListProps<Row>) {
  return (
    <FlatList
      data={rows}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ id }, index) => String(id ?? index)}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
      ListEmptyComponent={empty}
      renderItem={({ item }) => (
        <PressRow {...keepsFocus} style={styles.row} onPress={() => pick(item)}>
          <Text style={[styles.text, { color: textColor }]} numberOfLines={2}>
            {text(item)}
          </Text>
        </PressRow>
      )}
    />
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: {
    height: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  text: { fontSize: 14, lineHeight: 18 },
})
