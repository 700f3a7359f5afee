/*
 * Builds the file pictures from one sheet of paper with different signs and colours, and gathers
 * them with the upload marks in a picture table.
 */
import ImageIcon from 'lucide-react-native/icons/image'
import Svg, { Path } from 'react-native-svg'
import { disc, Plus, toned } from './drawings/marks'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

/**
 * Strokes within the sheet's 48 x 48 box. They begin at 22 or lower, clear of the fold, which ends
 * at 13.
 */
const signs = {
  letterW: 'm15 22 4.2 13L24 24l4.8 11L33 22',
  letterX: 'm17.5 22 13 14m0-14-13 14',
  letterP: 'M19 37V22h6.5a5 5 0 0 1 0 10H19',
  lines: 'M15 23h18M15 29h18M15 35h11',
}

/** A sheet of paper with a folded corner and a sign on it. */
const sheet = (sign: keyof typeof signs, colour: string) =>
  function Sheet({ color = colour, ...look }: Drawing) {
    // What the caller passes in look comes last and wins over the defaults. A given color changes
    // the paper alone; fold and sign stay white.
    return (
      <Svg viewBox="0 0 48 48" fill="none" {...look}>
        <Path d="M11 2h18l11 11v29a4 4 0 0 1-4 4H11a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4Z" fill={color} />
        <Path d="m29 2 11 11h-8a3 3 0 0 1-3-3Z" fill="#fff" opacity={0.45} />
        <Path d={signs[sign]} stroke="#fff" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    )
  }

/** The pictures of attachments and uploads. */
export const Picture = pictureTable({
  file_word: sheet('letterW', '#4a7dff'),
  file_excel: sheet('letterX', '#2fb171'),
  file_pdf: sheet('letterP', '#f2604f'),
  file_other: sheet('lines', '#a3abbd'),
  add_file: Plus,
  delete_file: disc('cross', '#f0504d'),
  minus_file: disc('minus', '#f0504d'),
  placeholder: toned(ImageIcon, '#c3c7d0', 1.6),
})
