/*
 * Asks for the start and end of a journey in a popup with two text rows, worded for trains or for
 * flights. `show` fills both rows, typing changes only a ref, and confirming hands the two texts
 * to `taken` and closes. The texts are therefore held twice: once as the rows were given them,
 * once as they stand now.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { GradientButton } from '@/component/base/GradientButton'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { TextInputRow } from '@/component/row/TextInputRow'
import { Color } from '@/service/Color'

/**
 * `show` needs both places; an unknown one is passed as an empty string.
 */
export interface OtherInfoPopupHandle {
  show(start: string, end: string): void
  hide(): void
}

/**
 * The two names also serve as keys of the rows, so they have to differ.
 */
interface OtherInfoPopupProps {
  ref?: Ref<OtherInfoPopupHandle>
  names: readonly [start: string, end: string]
  taken?: (start: string, end: string) => void
}

/** Asks from where to where a journey went. */
function OtherInfoPopup({ ref, names, taken }: OtherInfoPopupProps) {
  /** What the rows hold, also between two drawings. */
  const places = useRef<[start: string, end: string]>(['', ''])
  // What the rows start from. Typing leaves it alone, so a key press redraws nothing here.
  const [given, setGiven] = useState<readonly [start: string, end: string]>(['', ''])
  // Fills both holders, each with an array of its own: the state brings the texts into the rows,
  // the ref lets an unchanged journey be confirmed. After `show('A', 'B')` and typing 'C' in the
  // second row, `places` is ['A', 'C'] and `given` still ['A', 'B'].
  const { popup, hide } = usePopup(ref, (start, end) => {
    places.current = [start, end]
    setGiven([start, end])
  })
  // The only way to `taken`. The card's own `close` just hides, and what was typed is dropped.
  const confirm = () => {
    taken?.(...places.current)
    hide()
  }
  return (
    <Popup ref={popup} {...popupRules.OtherInfoPopup}>
      <ClosableCard width={useWindowDimensions().width - 60} close={hide}>
        <View style={styles.rows}>
          {names.map((name, index) => (
            <TextInputRow
              key={name}
              name={name}
              nameColor={Color.paleText}
              words
              placeHolder="请输入"
              defaultValue={given[index]}
              onChangeText={(text) => {
                // Index 0 is the start and 1 the end, in the order of `names`.
                places.current[index] = text
              }}
            />
          ))}
        </View>
        <GradientButton title="确定" onPress={afterEditing(confirm)} style={styles.button} />
      </ClosableCard>
    </Popup>
  )
}

type Taken = (start: string, end: string) => void

export const TrainOtherInfoPopup = (props: { ref?: Ref<OtherInfoPopupHandle>; trainOtherInfo?: Taken }) => (
  <OtherInfoPopup ref={props.ref} names={['起点站', '终点站']} taken={props.trainOtherInfo} />
)

export const AirOtherInfoPopup = (props: { ref?: Ref<OtherInfoPopupHandle>; airOtherInfo?: Taken }) => (
  <OtherInfoPopup ref={props.ref} names={['出发', '到达']} taken={props.airOtherInfo} />
)

const styles = StyleSheet.create({
  rows: { alignSelf: 'stretch', marginTop: 20, marginHorizontal: 10 },
  button: { marginVertical: 25 },
})
