/*
 * Binds a `signature_pad` to a canvas that fills its place, and lets the holder read or clear the
 * drawing through `ref`.
 */
import { useEffect, useImperativeHandle, useRef } from 'react'
import Pad from 'signature_pad'
import { signatureIn } from './signature'
import type { SignaturePadProps } from './signature'

/** Browser half: see the phone's. */
export function SignaturePad({ ref, began }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const pad = useRef<Pad>(undefined)
  // Must stand before the effect that adds the listener: effects run in order, and that one needs
  // `pad.current`.
  useEffect(() => {
    const area = canvas.current!
    // As many points as the screen shows.
    const scale = Math.max(1, window.devicePixelRatio)
    // Setting the size resets the context, so scaling comes after it. At a ratio of 2, a place 300
    // wide gets 600 pixels, still drawn in units of 300.
    area.width = area.offsetWidth * scale
    area.height = area.offsetHeight * scale
    area.getContext('2d')?.scale(scale, scale)
    const made = new Pad(area)
    pad.current = made
    return () => made.off()
  }, [])
  useEffect(() => {
    const made = pad.current
    made?.addEventListener('beginStroke', began)
    return () => made?.removeEventListener('beginStroke', began)
  }, [began])
  useImperativeHandle(
    ref,
    () => ({
      // Null for an empty pad, and also while there is none yet.
      read: async () => (pad.current?.isEmpty() === false ? signatureIn(pad.current.toDataURL()) : null),
      clear: () => pad.current?.clear(),
    }),
    [],
  )
  return <canvas ref={canvas} style={fills} aria-label="手写签名" />
}

const fills = { width: '100%', height: '100%', touchAction: 'none' } as const
