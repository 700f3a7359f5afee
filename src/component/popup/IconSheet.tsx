/*
 * Lays out pictures with names in a wrapping grid, over a cancel button, inside a `Popup`. The
 * menus built on it supply the entries, the columns and the spacing, and learn of a press by the
 * index of the entry. `usePopup` connects the holder's ref with the window, while the presses on
 * an entry or on "取消" close it from in here.
 */
import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { FitText } from '@/component/base/FitText'
import { PressArea } from '@/component/base/PressArea'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import type { PopupRules } from './popupRules'
import { usePopup } from './usePopup'

export interface IconEntry {
  /** A picture 54 wide and high. */
  icon: ReactNode
  name: string
}

interface IconSheetProps {
  ref?: Ref<PopupHandle>
  rules: PopupRules
  entries: readonly IconEntry[]
  /**
   * Must not be 0 while there are entries, since widths are divided by it. With 4, each entry
   * takes 25%, and those from index 4 on stand in further rows with 15 free above them.
   */
  columns: number
  /**
   * Off, the grid is as high as its entries need; on, it ends at half the window's height and the
   * rest is scrolled to.
   */
  scrolls?: boolean
  /** Free above and below the entries. */
  space: number
  /** Free between a picture and its name. */
  nameSpace: number
  cancelStyle: StyleProp<ViewStyle>
  choose: (index: number) => void
}

/** Large pictures with their names, and "取消" under them. */
export function IconSheet({ ref, rules, entries, columns, scrolls = false, choose, ...look }: IconSheetProps) {
  const { popup, hide } = usePopup(ref)
  // Follows the window when it changes size. The width also limits the names: 400 wide with 4
  // columns leaves 400 / 4 - 8 = 92 for each.
  const { width, height } = useWindowDimensions()
  // The choice is reported first, so `choose` is called before the sheet is told to close.
  const press = (index: number) => {
    choose(index)
    hide()
  }
  return (
    <Popup ref={popup} {...rules}>
      <View style={styles.sheet}>
        <ScrollView
          scrollEnabled={scrolls}
          style={[styles.grid, scrolls && { maxHeight: height / 2 }]}
          contentContainerStyle={[styles.entries, { paddingVertical: look.space }]}
        >
          {entries.map(({ icon, name }, index) => (
            <PressArea
              key={index}
              style={[
                styles.entry,
                { width: `${100 / columns}%`, gap: look.nameSpace },
                index >= columns && styles.next,
              ]}
              onPress={() => press(index)}
            >
              {icon}
              <FitText style={styles.name} room={width / columns - 8} smallest={10}>
                {name}
              </FitText>
            </PressArea>
          ))}
        </ScrollView>
        <TextButton
          title="取消"
          onPress={hide}
          bgStyle={[styles.cancel, look.cancelStyle]}
          textStyle={styles.cancelText}
        />
        <View style={{ height: useBottomSpace() }} />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: 'white' },
  grid: { flexGrow: 0 },
  entries: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { alignItems: 'center' },
  next: { marginTop: 15 },
  name: { fontSize: 12, color: Color.text, textAlign: 'center' },
  cancel: { height: 50 },
  cancelText: { fontSize: 18, color: Color.text },
})
