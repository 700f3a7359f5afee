import { use, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { endEditing } from '@/component/base/editing'
import { InSight } from '@/component/page/guardedPage'
import { guardPresses, PressGuard } from '@/platform/pressGuard'
import { Constants } from '@/service/Constants/Constants'
import { PopupLayer } from './popupLayer'
import type { PopupRules } from './popupRules'

export interface PopupHandle {
  show(): void
  hide(): void
}

interface PopupProps extends PopupRules {
  ref?: Ref<PopupHandle>
  /** Appears and disappears at once, for content that moves by itself. */
  still?: boolean
  /** What the backdrop and the back key do in place of hiding at once. */
  close?: () => void
  children: ReactNode
}

/** What the layer in which a pop-up lies is told: in the browser and on phones it is another one. */
export interface PopupLayerProps {
  name: string
  visible: boolean
  /** Appears and disappears at once. */
  still: boolean
  /** What the back key does. Without it the key does nothing. */
  back?: () => void
  children: ReactNode
}

/**
 * Lays its content over the whole window, wherever on the page it stands:
 * `<Popup ref={popup} {...popupRules.AlertView}>`. A centred content gives itself its width, by margins or in per cent.
 * The content is mounted anew at every showing.
 */
export function Popup({
  ref,
  name,
  place,
  backdrop,
  backdropCloses = false,
  backKeyCloses = false,
  returns = false,
  still = false,
  close,
  children,
}: PopupProps) {
  const [{ visible, showing }, setState] = useState({ visible: false, showing: 0 })
  const inSight = use(InSight)
  const bottomSpace = useBottomSpace()
  const hide = () => {
    setState((now) => ({ ...now, visible: false }))
    // One that slides out has kept the second tap to itself.
    if (!still) guardPresses()
  }
  useImperativeHandle(ref, () => ({
    show: () => setState((now) => (now.visible ? now : { visible: true, showing: now.showing + 1 })),
    hide,
  }))

  // A notification can open another page, over which nobody may answer what belongs to this one. What must be answered,
  // or leads on, comes back with its page.
  const covered = useEffectEvent(() => {
    if (visible && !returns && (backdropCloses || backKeyCloses)) (close ?? hide)()
  })
  useEffect(() => {
    if (!inSight) covered()
  }, [inSight])

  // Forms hold a dozen pop-ups: none costs anything before its first showing.
  if (!showing) return null
  const dismiss = visible ? (close ?? hide) : undefined
  // A high sheet over the keyboard would reach under the clock.
  const room = place === 'bottom' && { paddingTop: Constants.statusBarHeight }
  return (
    // The latest one lies on top: a new key for every showing.
    <PopupLayer
      key={showing}
      name={name}
      visible={visible && inSight}
      still={still}
      back={backKeyCloses ? dismiss : undefined}
    >
      <Pressable
        style={[StyleSheet.absoluteFill, styles.backdrop, { backgroundColor: backdrop }]}
        accessible={false}
        tabIndex={-1}
        onPress={backdropCloses ? dismiss : endEditing}
      />
      <KeyboardAvoidingView
        behavior="padding"
        // What lies at the edge keeps some of it free, which the keyboard may cover.
        keyboardVerticalOffset={place === 'bottom' ? -bottomSpace : 0}
        style={styles.area}
      >
        <View style={[styles.area, styles[place], room, !visible && styles.leaving]}>{children}</View>
      </KeyboardAvoidingView>
      <PressGuard />
    </PopupLayer>
  )
}

const styles = StyleSheet.create({
  // A window that opens gets the focus: no ring around the whole page. It keeps taps from the page until it is gone.
  backdrop: { outlineStyle: 'solid', outlineWidth: 0, pointerEvents: 'auto' },
  area: { flex: 1, pointerEvents: 'box-none' },
  // The second tap of a double tap must not choose again.
  leaving: { pointerEvents: 'none' },
  centre: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
})
