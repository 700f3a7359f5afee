/*
 * Keeps the rows and the title of a pick list in state and shows them in a `Popup`. The holder
 * drives it through the ref: `show` stores the content and then opens the window. A press closes
 * the window, reports the row and marks it. The rows are the holder's own objects, not copies, so
 * a mark made here is seen there too.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'

interface CheckListRow {
  name: string
  /** Asks for a mark in front of the name. */
  showImg?: boolean
  /**
   * Has an effect on the screen only with `showImg`, where it picks the ticked or the unticked
   * picture.
   */
  check?: boolean
}

export interface CheckListPopupHandle<Row> {
  show(rows: readonly Row[] | null | undefined, title: string): void
  hide(): void
}

interface CheckListPopupProps<Row> {
  ref?: Ref<CheckListPopupHandle<Row>>
  selectProgress: (row: Row) => void
}

/**
 * The list is told its layout instead of measuring it: the row with index 3 starts at 3 * 50 =
 * 150. A row style of another height would put the rows out of step with that.
 */
const rowHeight = 50
/**
 * Fixes the height of the list at 6 * 50 = 300, even for two rows. Scrolling is on from the
 * seventh row.
 */
const rowsInSight = 6

/** A titled list of which one row is picked. Rows can carry a mark, which the screen sets before each showing. */
export function CheckListPopup<Row extends CheckListRow>({ ref, selectProgress }: CheckListPopupProps<Row>) {
  const popup = useRef<PopupHandle>(null)
  const [{ rows, title }, setContent] = useState<{ rows: readonly Row[]; title: string }>({ rows: [], title: '' })
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({
    show(rows, title) {
      // Null, undefined and an empty list all end here with a toast; the window is not opened and
      // the earlier content stays in state.
      if (!rows?.length) return Tool.showToast('暂无可选信息')
      setContent({ rows, title })
      popup.current?.show()
    },
    hide,
  }))
  const press = (row: Row) => {
    hide()
    selectProgress(row)
    // Comes after `selectProgress`, which therefore still finds the mark as it was before the
    // press. Writing to the object causes no render by itself.
    row.check = true
  }
  return (
    <Popup ref={popup} {...popupRules.CheckListPopup}>
      <View style={[styles.panel, { paddingBottom: useBottomSpace() }]}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          <Pressable style={styles.close} onPress={hide} role="button" aria-label="关闭">
            <Picture name="down_arrow" width={16} height={9} />
          </Pressable>
        </View>
        <FlatList
          data={rows}
          style={styles.list}
          scrollEnabled={rows.length > rowsInSight}
          showsVerticalScrollIndicator={false}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
          renderItem={({ item }) => (
            <PressRow style={styles.row} onPress={() => press(item)}>
              {item.showImg && <Picture name={item.check ? 'ticked' : 'unticked'} width={16} />}
              <Text style={styles.name} numberOfLines={1}>
                {item.name}
              </Text>
            </PressRow>
          )}
        />
      </View>
    </Popup>
  )
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line }

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 6, borderTopRightRadius: 6, backgroundColor: 'white' },
  head: { height: 50, justifyContent: 'center', ...line },
  title: { ...bold, fontSize: 18, color: Color.text, textAlign: 'center' },
  close: { position: 'absolute', left: 5, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  list: { height: rowHeight * rowsInSight, flexGrow: 0 },
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, gap: 10, ...line },
  name: { flex: 1, fontSize: 16, color: Color.text },
})
