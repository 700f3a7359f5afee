import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'

export interface HudHandle {
  show(): void
  /** Ends any number of `show` calls. */
  hide(): void
}

/** The progress mark over the whole window: nothing can be tapped while it shows. */
export function HudView({ ref }: { ref?: Ref<HudHandle> }) {
  const [visible, setVisible] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide: () => setVisible(false) }), [])
  if (!visible) return null
  return (
    // An empty view that may collapse lets taps through.
    <View collapsable={false} aria-live="polite" style={styles.layer}>
      <View style={styles.box}>
        <Spinner color="white" size="large" aria-label="加载中" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  box: {
    width: 80,
    height: 80,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
})
