import { useMemo } from 'react'
import Svg, { Path } from 'react-native-svg'
import { toQR } from 'toqr'

/** The dark squares of the code, each one unit wide, row by row. */
function draw(text: string) {
  const squares = toQR(text)
  const width = Math.sqrt(squares.length)
  const path = Array.from(squares, (dark, at) => (dark ? `M${at % width} ${Math.floor(at / width)}h1v1h-1z` : ''))
  return { width, path: path.join('') }
}

/** A text to be scanned. Around it white space has to stay free. */
export function QrCode({ text, size }: { text: string; size: number }) {
  const { width, path } = useMemo(() => draw(text), [text])
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${width} ${width}`} role="img" aria-label="二维码">
      <Path d={path} fill="black" />
    </Svg>
  )
}
