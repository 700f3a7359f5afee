import { useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { PressGuard } from '@/platform/pressGuard'
import { Color } from '@/service/Color'
import type { StatementItem } from '@/service/statements'
import { Tool } from '@/service/Tool'

export interface ItemPopupHandle<Row> {
  /** Without a row a new one is filled in. */
  show(row?: Row, place?: number): void
  hide(): void
}

export interface ItemPopupProps<Row> {
  ref?: Ref<ItemPopupHandle<Row>>
  /** Gets a valid row, and its place when it stood in the list already. */
  addItem: (row: Row, place?: number) => void
}

interface Frame<Row> extends ItemPopupProps<Row> {
  title: string
  blank: Row
  /** What a row still lacks, in the order of its inputs. */
  checks: (row: Row) => readonly (readonly [wrong: boolean, text: string])[]
  children: (row: Row, change: (patch: Partial<Row>) => void) => ReactNode
}

/** The card in which one row of a statement is filled in, or several new ones one after the other. */
export function ItemPopup<Row extends StatementItem>({ ref, title, blank, checks, addItem, children }: Frame<Row>) {
  const [{ row, place, turn }, draw] = useState({ row: blank, place: undefined as number | undefined, turn: 0 })
  /** The buttons end the editing first, and an input reports its last text then. */
  const latest = useRef(row)

  const put = (row: Row, place?: number) => {
    latest.current = row
    // The inputs begin anew, the one with the focus too.
    draw(({ turn }) => ({ row, place, turn: turn + 1 }))
  }
  const change = (patch: Partial<Row>) => {
    latest.current = { ...latest.current, ...patch }
    draw((now) => ({ ...now, row: latest.current }))
  }
  const { popup, hide } = usePopup(ref, (given = blank, place) => put({ ...blank, ...given }, place))

  const take = () => {
    endEditing()
    for (const [wrong, text] of checks(latest.current)) {
      if (!wrong) continue
      Tool.showToast(text)
      return false
    }
    addItem(latest.current, place)
    return true
  }
  return (
    <Popup ref={popup} {...popupRules.ItemPopup} name={title}>
      <ClosableCard width={useWindowDimensions().width - 100} close={hide} gives>
        <Text style={styles.title}>{title}</Text>
        <ScrollView style={styles.fields} keyboardShouldPersistTaps="always" key={turn}>
          {children(row, change)}
        </ScrollView>
        <View style={styles.buttons}>
          {place === undefined && (
            <TextButton
              title="继续添加"
              onPress={() => {
                if (take()) put(blank)
              }}
              bgStyle={styles.button}
              textStyle={styles.more}
            />
          )}
          <TextButton
            title="保存"
            onPress={() => {
              if (take()) hide()
            }}
            bgStyle={styles.button}
            textStyle={styles.save}
          />
          <PressGuard key={turn} />
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, marginVertical: 16, fontSize: 17, lineHeight: 24, color: Color.rowText },
  fields: { alignSelf: 'stretch', flexGrow: 0 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row' },
  button: { flex: 1, height: 50 },
  more: { fontSize: 16, color: Color.grayText },
  save: { ...bold, fontSize: 16, color: Color.themeColor },
})
