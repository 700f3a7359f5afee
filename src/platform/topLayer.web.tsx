import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View } from 'react-native'

const layer = document.createElement('div')
// The height of pop-ups: among equals the last one in the page is on top.
Object.assign(layer.style, { position: 'fixed', inset: '0', zIndex: '9999', pointerEvents: 'none' })
document.body.append(layer)

export const TopLayer = ({ children }: { children: ReactNode }) =>
  createPortal(<View style={styles.whole}>{children}</View>, layer)

export const raiseTopLayer = () => document.body.append(layer)

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
