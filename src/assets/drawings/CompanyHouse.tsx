import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** An office house between two trees. */
export const CompanyHouse = (look: Drawing) => (
  <Svg viewBox="0 0 80 80" fill="none" {...look}>
    <Circle cx={40} cy={40} r={40} fill="#eff3ff" />
    <Ellipse cx={40} cy={65} rx={27} ry={3} fill="#dfe6fd" />
    <Path d="M47 31h12a3 3 0 0 1 3 3v31H47V31Z" fill="#b7c6fb" />
    <Path d="M52 39h5m-5 7h5m-5 7h5" stroke="#fff" strokeWidth={3} strokeLinecap="round" />
    <Path d="M24 20a3 3 0 0 1 3-3h17a3 3 0 0 1 3 3v45H24V20Z" fill="#5c7bff" />
    <Path d="M30 26h3m5 0h3m-11 9h3m5 0h3m-11 9h3m5 0h3" stroke="#fff" strokeWidth={3.4} strokeLinecap="round" />
    <Rect x={32} y={53} width={7} height={12} rx={1.5} fill="#ffb274" />
    <Path d="M19 65v-6m47 6v-4" stroke="#8ea4f6" strokeWidth={1.8} strokeLinecap="round" />
    <Path d="M19 46c5 4 6 8 5 11-1 2-3 3-5 3s-4-1-5-3c-1-3 0-7 5-11Z" fill="#5cc096" />
    <Path d="M66 51c4 3 5 6 4 9-1 1-2 2-4 2s-3-1-4-2c-1-3 0-6 4-9Z" fill="#86d6b3" />
  </Svg>
)
