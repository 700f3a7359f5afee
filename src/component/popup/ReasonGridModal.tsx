/*
 * Shows a list of short choices as a grid in a pop-up and reports the one that is pressed. The
 * entries are state that starts empty and is set through `usePopup`, which also gives the `Popup`
 * its ref and supplies `hide`. Card height and cell width are calculated from the number of
 * entries and the window, and must agree with the margins in the styles.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/common'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Color } from '@/service/Color'
import { Popup } from './Popup'
import { popupRules } from './popupRules'
import { usePopup } from './usePopup'

/**
 * The least that an entry needs. Callers may use a richer type, and get the whole entry back in
 * `selectReason`.
 */
interface ReasonEntry {
  name: string
  /** The current choice is highlighted. */
  checked?: boolean
}

export interface ReasonGridModalHandle<Entry> {
  show(entries: readonly Entry[]): void
}

interface ReasonGridModalProps<Entry> {
  ref?: Ref<ReasonGridModalHandle<Entry>>
  /**
   * The index counts from 0 in the list as it was shown. An entry that is already checked is
   * reported too.
   */
  selectReason: (entry: Entry, index: number) => void
}

/** A card with short choices in three columns. */
export function ReasonGridModal<Entry extends ReasonEntry>({ ref, selectReason }: ReasonGridModalProps<Entry>) {
  const [entries, setEntries] = useState<readonly Entry[]>([])
  const { popup, hide } = usePopup(ref, setEntries)
  const { width, height } = useWindowDimensions()
  // Seven entries make 3 rows, and the card is 40 * 3 + 15 * 2 + 40 = 190 high: the paddings of 20
  // and 5, and 55 for each row with its margin. Above the window's height less 160 it scrolls.
  const rows = Math.ceil(entries.length / 3)
  // A whole number: the rounding of phones would push the third of some fractions into the next row.
  const cell = Math.floor((width - 105) / 3)
  const press = (entry: Entry, index: number) => {
    selectReason(entry, index)
    hide()
  }
  return (
    <Popup ref={popup} {...popupRules.ReasonGridModal}>
      <ScrollView
        style={[styles.card, { height: 40 * rows + 15 * (rows - 1) + 40, maxHeight: height - 160 }]}
        contentContainerStyle={styles.grid}
      >
        {entries.map((entry, index) => (
          <PressArea
            key={index}
            style={[styles.cell, { width: cell }, index % 3 === 1 && styles.middle, entry.checked && styles.checked]}
            onPress={() => press(entry, index)}
          >
            <FitText style={[styles.name, entry.checked && styles.checkedName]} room={cell - 8} smallest={10} lines={2}>
              {entry.name}
            </FitText>
            {entry.checked && (
              <View style={styles.corner}>
                <Picture name="corner_tick" width={18} height={15} />
              </View>
            )}
          </PressArea>
        ))}
      </ScrollView>
    </Popup>
  )
}

/**
 * The 105 taken off the width is made up here: twice 25 around the card, twice 17.5 inside it and
 * twice 10 beside the middle cell. At a width of 375 a cell gets 90. Whoever changes one of these,
 * or a height or vertical margin, must change the calculation above too.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 0, marginHorizontal: 25, borderRadius: 10, backgroundColor: 'white' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 20, paddingBottom: 5, paddingHorizontal: 17.5 },
  cell: {
    height: 40,
    marginBottom: 15,
    paddingHorizontal: 4,
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#f2f3f7',
  },
  middle: { marginHorizontal: 10 },
  checked: { backgroundColor: 'rgba(61, 94, 255, 0.55)' },
  name: { fontSize: 15, lineHeight: 18, color: Color.text, textAlign: 'center' },
  checkedName: { ...bold, color: 'white' },
  corner: { position: 'absolute', right: 0, bottom: 0 },
})
