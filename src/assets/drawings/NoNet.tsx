import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** A puzzled cloud over a cable that came apart. */
export const NoNet = (look: Drawing) => (
  <Svg viewBox="0 0 187 155" fill="none" {...look}>
    <Path
      d="M20 78c-2-33 26-56 57-57 24-1 35 9 57 12 25 4 39 24 36 50-4 32-30 51-78 51-43 0-70-22-72-56Z"
      fill="#eff3ff"
    />
    <Ellipse cx={94} cy={138} rx={70} ry={5} fill="#dfe6fd" />

    <Path
      d="M59 98a23 23 0 0 1-3-45.8A36 36 0 0 1 124 43a28 28 0 0 1 5 55H59Z"
      fill="#fff"
      stroke="#b7c6fb"
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
    <Circle cx={79} cy={69} r={3.2} fill="#5f78e6" />
    <Circle cx={107} cy={69} r={3.2} fill="#5f78e6" />
    <Path d="M74 59q4-3 8-1m22-1q4-2 8 1" stroke="#5f78e6" strokeWidth={2} strokeLinecap="round" />
    <Path d="M88 79q5-4 10 0" stroke="#5f78e6" strokeWidth={2.3} strokeLinecap="round" />
    <Circle cx={71} cy={77} r={4} fill="#ffd6b8" />
    <Circle cx={115} cy={77} r={4} fill="#ffd6b8" />

    <Path
      d="M12 133c18 2 22-14 44-14M175 133c-18 2-22-14-44-14"
      stroke="#8ea4f6"
      strokeWidth={3.4}
      strokeLinecap="round"
    />
    <Path d="M56 111h11a8 8 0 0 1 0 16H56a3 3 0 0 1-3-3v-10a3 3 0 0 1 3-3Z" fill="#6f88f0" />
    <Path d="M75 115.5h6m-6 7h6" stroke="#6f88f0" strokeWidth={2.6} strokeLinecap="round" />
    <Path d="M131 111h-14a6 6 0 0 0-6 6v4a6 6 0 0 0 6 6h14a3 3 0 0 0 3-3v-10a3 3 0 0 0-3-3Z" fill="#ffb274" />
    <Rect x={111} y={114} width={5} height={3} rx={1.5} fill="#fff" />
    <Rect x={111} y={121} width={5} height={3} rx={1.5} fill="#fff" />
    <Path d="m90 112 2 4m5-7v6m7-3-2 4" stroke="#ffc796" strokeWidth={2.4} strokeLinecap="round" />

    <Path d="M152 44v9m-4.5-4.5h9M32 51v7m-3.5-3.5h7" stroke="#ffc796" strokeWidth={2.2} strokeLinecap="round" />
    <Circle cx={160} cy={76} r={3} fill="#c9d5ff" />
  </Svg>
)
