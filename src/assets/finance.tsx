import ChartPie from 'lucide-react-native/icons/chart-pie'
import Eye from 'lucide-react-native/icons/eye'
import EyeClosed from 'lucide-react-native/icons/eye-closed'
import List from 'lucide-react-native/icons/list'
import Settings from 'lucide-react-native/icons/settings'
import Svg, { Circle, Rect } from 'react-native-svg'
import { AssetsTop } from './drawings/AssetsTop'
import { cashFlowTop } from './drawings/CashFlowTop'
import { toned } from './drawings/marks'
import { medal } from './drawings/Medal'
import { LeftTree, RightTree } from './drawings/Trees'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

/** A ring binds one card to the next. */
const Link = (look: Drawing) => (
  <Svg viewBox="0 0 12 40" fill="none" {...look}>
    <Circle cx={6} cy={6} r={5} fill="#cfd6e6" />
    <Circle cx={6} cy={34} r={5} fill="#cfd6e6" />
    <Rect x={3.5} y={5} width={5} height={30} rx={2.5} fill="#fff" stroke="#b6c0d6" strokeWidth={1} />
  </Svg>
)

/** The pictures of statements, assets and cash-flow reports. */
export const Picture = pictureTable({
  nav_set: toned(Settings, '#fff', 1.8),
  // The two styles of the key figures
  style_list: toned(List, '#fff', 2),
  style_pie: toned(ChartPie, '#fff', 1.8),
  // Total assets
  total_assets_top: AssetsTop,
  amounts_shown: toned(Eye, '#fff', 1.8),
  amounts_hidden: toned(EyeClosed, '#fff', 1.8),
  // Cash-flow reports
  cash_day_top: cashFlowTop('现金流日报', '昨日收支，未来七日预测', ['#3071ff', '#3071ff']),
  cash_week_top: cashFlowTop('现金流周报', '上周收支，未来30日预测', ['#ff9143', '#fe6255']),
  line_img: Link,
  left_tree: LeftTree,
  right_tree: RightTree,
  the_first: medal(1),
  the_second: medal(2),
  the_third: medal(3),
})
