/*
 * Lets the user tick some of the offered invoices and hands their keys to the caller, which does
 * the copying itself. `show` brings the targets and empties the ticks, the boxes then fill a set,
 * and the button turns that set into a list of keys. `targetText` makes the label of a card: index
 * 0 reads as 1, and an amount that is empty, zero or no number gives way to 未识别金额.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { CardHead } from './InvoiceDetailsCard'

/**
 * `key` has to be unique within one list, as it is both the React key of the row and what the set
 * of ticks holds.
 */
interface CopyTarget {
  key: number
  text: string
}

export interface CopyInfoMenuHandle {
  show(targets: readonly CopyTarget[]): void
}

interface CopyInfoMenuProps {
  ref?: Ref<CopyInfoMenuHandle>
  /** What is copied and what is not. */
  note: string
  button: string
  /** Takes the keys of the ticked ones. */
  copyInfo: (keys: number[]) => void
}

/** Asks to which other invoices of the form something is copied. */
export function CopyInfoMenu({ ref, note, button, copyInfo }: CopyInfoMenuProps) {
  const [targets, setTargets] = useState<readonly CopyTarget[]>([])
  // A ref and not state: ticking a box changes the set without drawing the menu again, and `copy`
  // reads it only when the button is pressed.
  const ticked = useRef(new Set<number>())
  const { width, height } = useWindowDimensions()
  // The ticks are cleared with every new list, since keys left from an earlier opening would
  // otherwise count again if the same invoices are offered.
  const { popup, hide } = usePopup(ref, (given) => {
    ticked.current.clear()
    setTargets(given)
  })
  const copy = () => {
    // Going through the targets and not through the set gives the order of the list, whatever the
    // order of ticking: with targets 2, 5, 7 and ticks on 7 and then 2, the result is 2, 7.
    const keys = targets.map(({ key }) => key).filter((key) => ticked.current.has(key))
    // With nothing ticked the menu stays open behind the toast, and `copyInfo` isn't called.
    if (!keys.length) return Tool.showToast('请选择发票')
    copyInfo(keys)
    hide()
  }
  return (
    <Popup ref={popup} {...popupRules.CopyInfoMenu}>
      <ClosableCard width={width - 60} close={hide}>
        <Text style={styles.title}>请选择发票</Text>
        <Text style={styles.note}>{note}</Text>
        <ScrollView style={[styles.rows, { maxHeight: height * 0.45 }]}>
          {targets.map(({ key, text }) => (
            <TitledCheckBox
              key={key}
              checkBoxPress={(check) => {
                if (check) ticked.current.add(key)
                else ticked.current.delete(key)
              }}
              renderTitle={() => <Text style={styles.name}>{text}</Text>}
            />
          ))}
        </ScrollView>
        <TextButton title={button} onPress={copy} bgStyle={styles.button} textStyle={styles.buttonText} />
      </ClosableCard>
    </Popup>
  )
}

/** A card by its place, name and amount. */
export const targetText = (index: number, { billName, amount }: CardHead) =>
  `${index + 1} ${billName} ${Number(amount) ? toThousands(amount) : '未识别金额'}`

const styles = StyleSheet.create({
  title: { ...bold, marginTop: 20, fontSize: 17, color: Color.text },
  note: { marginVertical: 10, marginHorizontal: 20, fontSize: 13, lineHeight: 19, color: Color.quietGray },
  rows: { flexGrow: 0, alignSelf: 'stretch' },
  name: { flex: 1, marginHorizontal: 8, fontSize: 15, lineHeight: 21, color: Color.rowText },
  button: {
    alignSelf: 'stretch',
    height: 40,
    marginVertical: 15,
    marginHorizontal: 20,
    borderRadius: 5,
    backgroundColor: Color.red,
  },
  buttonText: { fontSize: 14, color: 'white' },
})
