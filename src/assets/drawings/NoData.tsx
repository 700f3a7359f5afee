import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** A sheet asleep between a plant and a cup: nothing to read here. */
export const NoData = (look: Drawing) => (
  <Svg viewBox="0 0 187 155" fill="none" {...look}>
    <Path
      d="M22 84c-5-32 22-60 54-64 22-3 36 8 56 8 28 0 42 25 39 52-3 31-27 54-78 54-41 0-66-17-71-50Z"
      fill="#eff3ff"
    />
    <Ellipse cx={94} cy={137} rx={74} ry={6} fill="#dfe6fd" />

    <Path d="m53 44 56-9a7 7 0 0 1 8 6l12 78-68 11a7 7 0 0 1-8-6L47 52a7 7 0 0 1 6-8Z" fill="#cfdaff" />
    <Path
      d="M67 32h41l21 21v74a7 7 0 0 1-7 7H67a7 7 0 0 1-7-7V39a7 7 0 0 1 7-7Z"
      fill="#fff"
      stroke="#b7c6fb"
      strokeWidth={1.6}
    />
    <Path
      d="M108 32v14a7 7 0 0 0 7 7h14L108 32Z"
      fill="#dbe4ff"
      stroke="#b7c6fb"
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
    <Rect x={71} y={46} width={25} height={5} rx={2.5} fill="#dbe4ff" />
    <Rect x={71} y={57} width={16} height={5} rx={2.5} fill="#edf1ff" />

    <Path d="M77 84q4.5 4.5 9 0m17 0q4.5 4.5 9 0" stroke="#5f78e6" strokeWidth={2.3} strokeLinecap="round" />
    <Path d="M91 94q3.5 3 7 0" stroke="#5f78e6" strokeWidth={2.3} strokeLinecap="round" />
    <Circle cx={76} cy={93} r={4} fill="#ffd6b8" />
    <Circle cx={113} cy={93} r={4} fill="#ffd6b8" />
    <Rect x={71} y={112} width={47} height={5} rx={2.5} fill="#edf1ff" />

    <Path d="M35 116C35 99 26 92 16 91c1 14 7 23 19 25Z" fill="#86d6b3" />
    <Path d="M35 116c-3-19 4-31 14-35 5 15 0 29-14 35Z" fill="#5cc096" />
    <Path d="M23 115h24l-3 18a4 4 0 0 1-4 4H30a4 4 0 0 1-4-4l-3-18Z" fill="#8ea4f6" />

    <Path d="M159 117h4a6 6 0 0 1 0 12h-6" stroke="#ffb274" strokeWidth={3.2} />
    <Path d="M135 113h25v12a12 12 0 0 1-12 12h-1a12 12 0 0 1-12-12v-12Z" fill="#ffb274" />
    <Path d="M143 106c-4-5 3-7 0-13m10 13c-4-5 3-7 0-13" stroke="#ffd6b8" strokeWidth={2.6} strokeLinecap="round" />

    <Path d="M146 46v9m-4.5-4.5h9M37 49v7m-3.5-3.5h7" stroke="#ffc796" strokeWidth={2.2} strokeLinecap="round" />
    <Circle cx={160} cy={70} r={3} fill="#c9d5ff" />
    <Circle cx={47} cy={33} r={2.5} fill="#c9d5ff" />
  </Svg>
)
