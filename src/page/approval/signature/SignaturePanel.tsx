/*
 * Shows a switch for the handwritten signature and, when it is on, either the saved signature or a
 * square to sign in. The choice itself lives in `signature`, and the strokes live in the pad,
 * which the parent reaches through the same ref. Typing elsewhere on the page matters here: the
 * panel follows the keyboard's events and covers the square while it is shown, so that a touch
 * meant to close it leaves no stroke.
 */
import { useEffect, useState } from 'react'
import type { RefObject } from 'react'
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/approval'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { endEditing } from '@/component/base/editing'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { PublicImage } from '@/component/picture/PublicImage'
import { Color } from '@/service/Color'
import type { SignaturePadHandle } from './signature'
import { SignaturePad } from './SignaturePad'
import type { SignatureChoice } from './useSignature'

interface SignaturePanelProps {
  signature: SignatureChoice
  /**
   * Null while the switch is off or a saved signature is shown, as no pad is mounted then.
   */
  pad: RefObject<SignaturePadHandle | null>
}

/** "使用手写签名" with the saved signature or an area to sign on. */
export function SignaturePanel({ signature, pad }: SignaturePanelProps) {
  const { saved, isOn, turn, began, clear } = signature
  const { width, height } = useWindowDimensions()
  const bottom = useBottomSpace()
  // In a window of 390 by 844 the area is 362 high and the square min(332, 320) = 320, which
  // leaves 35 on either side. Turned to 844 by 390, the height decides: the area is 135 and the
  // square 105. The 30 taken off leaves room for the frame's top margin of 15 and as much below.
  const area = height / 2 - 60
  // Android takes a stroke from the edge of the window for its back key.
  const side = Math.min(area - 30, width - 70)
  // True while the cover lies over the pad. A touch on the cover sets it to false at once, without
  // waiting for the keyboard to be gone; that touch has already begun on the cover, so the next
  // one is the first to reach the pad.
  const [isTyping, setTyping] = useState(false)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setTyping(true))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTyping(false))
    // Both listeners are global and outlive the panel unless removed here.
    return () => [shown, hidden].forEach((each) => each.remove())
  }, [])
  // Wipes the strokes and the choice together, or one would still hold a signature the other has
  // lost. With a saved signature there is no pad, and only `clear` acts.
  const wipe = () => {
    pad.current?.clear()
    clear()
  }
  // Serves both directions of the switch; typing ends before the panel changes its height.
  const change = (on: boolean) => {
    // The area needs the room of the keyboard.
    endEditing()
    turn(on)
  }
  return (
    <View style={[styles.panel, isOn ? { paddingBottom: bottom } : styles.small]}>
      <View style={styles.head}>
        <Text style={styles.name}>使用手写签名</Text>
        {isOn && (
          <PressArea aria-label="清除签名" style={styles.clear} onPress={wipe}>
            <Picture name="signature_clear" width={20} />
          </PressArea>
        )}
        <ToggleSwitch label="使用手写签名" value={isOn} onValueChange={change} />
      </View>
      {isOn && (
        <View style={[styles.area, { height: area }]}>
          {saved ? (
            <PublicImage resource={saved} resizeMode="contain" style={styles.saved} />
          ) : (
            <View style={[styles.frame, { width: side, height: side }]}>
              <SignaturePad ref={pad} began={began} />
              {/* The touch that ends the typing draws nothing: the area moves when the keyboard leaves. */}
              {isTyping && <View style={StyleSheet.absoluteFill} onTouchStart={() => setTyping(false)} />}
            </View>
          )}
        </View>
      )}
    </View>
  )
}

/**
 * Shared by the square and the saved picture, so both have the same dashed border.
 */
const frame = { borderWidth: 1, borderStyle: 'dashed', borderColor: '#b9c0d0' } as const

const styles = StyleSheet.create({
  // It gives way to the keyboard.
  panel: { flexShrink: 1, marginTop: 12, overflow: 'hidden', backgroundColor: 'white' },
  small: { alignSelf: 'center', width: '80%', borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 15 },
  name: { flex: 1, fontSize: 15, color: Color.rowText },
  clear: { width: 44, height: 44, marginRight: 6, alignItems: 'center', justifyContent: 'center' },
  area: { flexShrink: 1, alignItems: 'center', borderTopWidth: 0.5, borderTopColor: '#eceef3' },
  frame: { ...frame, marginTop: 15 },
  saved: { ...frame, width: '90%', height: '80%', marginTop: 15 },
})
