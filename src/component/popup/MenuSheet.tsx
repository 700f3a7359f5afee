import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import type { PopupRules } from './popupRules'
import { SlideSheet } from './SlideSheet'
import type { SlideSheetHandle } from './SlideSheet'

export interface MenuSheetHandle<Row> {
  /** Does nothing while the sheet is in sight; answers whether it opened. */
  show(rows: readonly Row[]): boolean
  hide(): void
  /** Replaces the rows, whether they are in sight or not. */
  setRows(rows: readonly Row[]): void
}

interface MenuSheetProps<Row> {
  ref?: Ref<MenuSheetHandle<Row>>
  rules: PopupRules
  text(row: Row): string
  choose: (row: Row) => void
  /** Puts "取消" under the rows. */
  cancel?: boolean
}

const rowHeight = 50

/** Text rows that slide up from the lower edge. They fill half the window at most, and scroll when they are more. */
export function MenuSheet<Row>({ ref, rules, text, choose, cancel }: MenuSheetProps<Row>) {
  const sheet = useRef<SlideSheetHandle>(null)
  const [rows, setRows] = useState<readonly Row[]>([])
  const hide = () => sheet.current?.hide()
  useImperativeHandle(
    ref,
    () => ({
      show(given) {
        if (!sheet.current?.show()) return false
        setRows(given)
        return true
      },
      hide,
      setRows,
    }),
    [],
  )
  const bottom = useBottomSpace()
  const most = useWindowDimensions().height / 2 - rowHeight
  const scrolls = rows.length * rowHeight > most
  const height = scrolls ? most : rows.length * rowHeight
  const press = (row: Row) => {
    hide()
    choose(row)
  }
  return (
    <SlideSheet ref={sheet} {...rules} travel={height + rowHeight + bottom}>
      <FlatList
        data={rows}
        style={{ height, flexGrow: 0 }}
        scrollEnabled={scrolls}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
        renderItem={({ item }) => (
          <PressRow style={styles.row} onPress={() => press(item)}>
            <Text style={styles.text} numberOfLines={2}>
              {text(item)}
            </Text>
          </PressRow>
        )}
      />
      {cancel && (
        <TextButton
          title="取消"
          onPress={hide}
          bgStyle={[styles.cancel, scrolls && styles.cut]}
          textStyle={styles.cancelText}
        />
      )}
      <View style={{ height: bottom }} />
    </SlideSheet>
  )
}

const styles = StyleSheet.create({
  row: {
    height: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
  },
  text: { fontSize: 14, lineHeight: 18, color: Color.text, textAlign: 'center' },
  cancel: { height: rowHeight },
  // A row that is cut off there has no line of its own.
  cut: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
  cancelText: { fontSize: 16, fontWeight: '600', color: Color.themeColor },
})
