/*
 * Draws the signing area on a canvas with `signature_pad`, whose code is fetched when the
 * component mounts. Nothing is drawn until it arrives; then the canvas appears, and the effects
 * that depend on `code` size it, make the pad and attach `began`.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import type Pad from 'signature_pad'
import { fetchCode } from '@/component/base/fetchCode'
import { signatureIn } from './signature'
import type { SignaturePadProps } from './signature'

/** Browser half: see the phone's. */
export function SignaturePad({ ref, began }: SignaturePadProps) {
  const [code, setCode] = useState<{ default: typeof Pad } | null>(null)
  const canvas = useRef<HTMLCanvasElement>(null)
  const pad = useRef<Pad>(undefined)
  // `void` keeps the promise from being returned, as React would take it for a cleanup function.
  useEffect(() => void fetchCode(() => import('signature_pad')).then(setCode), [])
  useEffect(() => {
    if (!code) return
    const area = canvas.current!
    // As many points as the screen shows.
    const scale = Math.max(1, window.devicePixelRatio)
    // Setting the size resets the context, so the scale comes after it. At a ratio of 2 an area
    // 300 wide gets 600 pixels, and strokes are still given in units of 300.
    area.width = area.offsetWidth * scale
    area.height = area.offsetHeight * scale
    area.getContext('2d')?.scale(scale, scale)
    const made = new code.default(area)
    pad.current = made
    return () => made.off()
  }, [code])
  // Stands after the effect that makes the pad, so `pad.current` is set when `code` arrives. A new
  // `began` swaps the listener without losing the strokes.
  useEffect(() => {
    const made = pad.current
    made?.addEventListener('beginStroke', began)
    return () => made?.removeEventListener('beginStroke', began)
  }, [began, code])
  useImperativeHandle(
    ref,
    () => ({
      // Comparing with false also gives null while there is no pad yet.
      read: async () => (pad.current?.isEmpty() === false ? signatureIn(pad.current.toDataURL()) : null),
      clear: () => pad.current?.clear(),
    }),
    [],
  )
  return code && <canvas ref={canvas} style={fills} aria-label="手写签名" />
}

/**
 * Without `touchAction: 'none'` the browser would take a finger's stroke for scrolling.
 */
const fills = { width: '100%', height: '100%', touchAction: 'none' } as const
