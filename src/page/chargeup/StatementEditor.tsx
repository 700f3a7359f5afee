/*
 * Frames the editing of a statement: fields on top, then the heading with its add button, the rows
 * and a save button. It keeps no rows itself. Adding, replacing and removing each compute a new
 * EditedRows from the one in the props and hand it to change, and the caller must pass the result
 * back in for it to show. The caller also supplies the card and the pop-up, which is opened
 * through a ref.
 */
import { useRef } from 'react'
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { SwipeRow } from '@/component/list/SwipeRow'
import { Page } from '@/component/page/Page'
import { RequiredMark } from '@/component/row/RowFrame'
import { confirm, confirmLeave } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { StatementItem } from '@/service/statements'
import type { ItemPopupHandle } from './ItemPopup'
import { withoutRow, withRow } from './statementRows'
import type { EditedRows } from './statementRows'

interface StatementEditorProps<Row extends StatementItem> {
  screen: Pick<Screen, 'navigation'>
  title?: string
  /** The heading over the rows. */
  caption: string
  isRequest?: boolean
  /**
   * Holds more than the visible rows: removing a stored row must be remembered for saving, so pass
   * the whole object on and don't rebuild it from rows.
   */
  edited: EditedRows<Row>
  change: (edited: EditedRows<Row>) => void
  card: (row: Row) => ReactNode
  /** The pop-up in which a row is filled in. */
  popup: (ref: Ref<ItemPopupHandle<Row>>, addItem: (row: Row, place?: number) => void) => ReactNode
  /**
   * Runs as soon as the save button is pressed; nothing is checked here beforehand.
   */
  save: () => void
  /** The fields above the rows. */
  children: ReactNode
  /** Stands between the heading and the rows. */
  total?: ReactNode
}

/** The frame of every page on which a settlement statement is written. */
export function StatementEditor<Row extends StatementItem>(props: StatementEditorProps<Row>) {
  const { screen, title, caption, isRequest, edited, change, card, popup, save, children, total } = props
  // Calling show() without arguments starts a new row, while show(row, place) edits an existing
  // one. The pop-up gives the place back to addItem, where a missing place makes withRow append
  // and a given one makes it replace.
  const item = useRef<ItemPopupHandle<Row>>(null)
  // Places count from 0, whereas the row's label adds 1. The change is made in the callback of
  // confirm, not on the press itself.
  const remove = (place: number) => confirm('确定删除该条目吗？', () => change(withoutRow(edited, place)))
  // A row without an id is keyed by its place, as "new 2" for the third, because several new rows
  // would otherwise share the same empty key.
  return (
    <Page
      white
      title={title}
      scrolls
      back={() => confirmLeave(screen.navigation.goBack)}
      bottom={<WideButton title="保存" onPress={save} />}
    >
      <View style={styles.block}>{children}</View>
      <View style={styles.head}>
        <RequiredMark shown={isRequest} />
        <Text style={styles.caption}>{caption}</Text>
        <TextButton
          title="新增"
          onPress={afterEditing(() => item.current?.show())}
          bgStyle={styles.add}
          textStyle={styles.addText}
        />
      </View>
      {total}
      {edited.rows.map((row, place) => (
        <SwipeRow
          key={row.id || `new ${place}`}
          name={`第${place + 1}项`}
          actions={[{ title: '删除', press: () => remove(place) }]}
          onPress={afterEditing(() => item.current?.show(row, place))}
        >
          {card(row)}
        </SwipeRow>
      ))}
      {popup(item, (row, place) => change(withRow(edited, row, place)))}
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: 13,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  caption: { ...medium, flex: 1, fontSize: 15, lineHeight: 22, color: Color.rowText },
  add: {
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: Color.themeColor,
  },
  addText: { fontSize: 13, color: Color.themeColor },
})
