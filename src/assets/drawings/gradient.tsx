import { useId } from 'react'
import { LinearGradient, Stop } from 'react-native-svg'

/**
 * A shade between two colours: the element belongs into the drawing, the text is a `fill`. Each drawing gets an id of
 * its own, because browsers look for it in the whole document, also in pages that are hidden just now.
 */
export function useGradient(
  from: string,
  to: string,
  way: 'slanted' | 'down' = 'slanted',
  [opacity, lastOpacity] = [1, 1],
) {
  const id = useId()
  const shade = (
    <LinearGradient id={id} x1="0" y1="0" x2={way === 'down' ? '0' : '1'} y2="1">
      <Stop offset="0" stopColor={from} stopOpacity={opacity} />
      <Stop offset="1" stopColor={to} stopOpacity={lastOpacity} />
    </LinearGradient>
  )
  return [shade, `url(#${id})`] as const
}
