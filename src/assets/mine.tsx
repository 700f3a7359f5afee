import BanknoteArrowUp from 'lucide-react-native/icons/banknote-arrow-up'
import ChartPie from 'lucide-react-native/icons/chart-pie'
import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import Headset from 'lucide-react-native/icons/headset'
import Printer from 'lucide-react-native/icons/printer'
import UserRound from 'lucide-react-native/icons/user-round'
import Wallet from 'lucide-react-native/icons/wallet'
import { Color } from '@/service/Color'
import { toned } from './drawings/marks'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The pictures of the personal centre. */
export const Picture = pictureTable({
  default_avatar: tile(UserRound, '#a9bcff'),
  total_assets: toned(ChartPie, Color.themeColor, 1.7),
  order_center: toned(ClipboardList, '#f59a3e', 1.7),
  repayment: tile(BanknoteArrowUp, '#f59a3e'),
  printing: tile(Printer, Color.themeColor),
  service: toned(Headset, '#7c6cf2', 1.7),
  expense_record: toned(Wallet, '#2fb98a', 1.7),
})
