/*
 * Builds the picture component of the home pages from one table of names and drawings. The
 * factories run once, when the module loads, and bind an icon to its colours or a strip to its
 * texts. Size and overrides arrive later, when `Picture` looks up a name and passes its remaining
 * props to the component found there. The exported name type comes from the same table, so the two
 * cannot drift apart.
 */
import BanknoteArrowDown from 'lucide-react-native/icons/banknote-arrow-down'
import BanknoteArrowUp from 'lucide-react-native/icons/banknote-arrow-up'
import BedDouble from 'lucide-react-native/icons/bed-double'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import ChartPie from 'lucide-react-native/icons/chart-pie'
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big'
import ClockArrowDown from 'lucide-react-native/icons/clock-arrow-down'
import ClockArrowUp from 'lucide-react-native/icons/clock-arrow-up'
import ContactRound from 'lucide-react-native/icons/contact-round'
import Eye from 'lucide-react-native/icons/eye'
import EyeClosed from 'lucide-react-native/icons/eye-closed'
import FileCheck from 'lucide-react-native/icons/file-check'
import FolderClosed from 'lucide-react-native/icons/folder-closed'
import HandCoins from 'lucide-react-native/icons/hand-coins'
import MessageSquareText from 'lucide-react-native/icons/message-square-text'
import Plane from 'lucide-react-native/icons/plane'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import ScanLine from 'lucide-react-native/icons/scan-line'
import ScanSearch from 'lucide-react-native/icons/scan-search'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import TrainFront from 'lucide-react-native/icons/train-front'
import Wallet from 'lucide-react-native/icons/wallet'
import { Color } from '@/service/Color'
import { appTile } from './drawings/AppTile'
import { banner } from './drawings/Banner'
import { arrow, toned } from './drawings/marks'
import { pictureTable } from './pictureTable'

/**
 * The table has a constant of its own because `PictureName` is read from its type; annotating it
 * as a record with string keys would widen that type to any string. The colours and weights given
 * to `toned` and `arrow` are defaults: `payable` at width 24 with color "#333" becomes a 24 x 24
 * icon in that grey, still with weight 1.2. Names need to be unique only within this table; the
 * finance pictures also have `amounts_shown`, in white.
 */
const pictures = {
  // Top bar
  lower_arrow: arrow('down', '#fff', 2),
  home_blue_contacts: toned(ContactRound, '#fff', 1.8),
  home_blue_search: toned(ScanSearch, '#fff', 1.6),
  home_blue_invoice: toned(ReceiptText, '#fff', 1.6),
  home_blue_clip: toned(FolderClosed, '#fff', 1.6),
  home_blue_consumer: toned(Wallet, '#fff', 1.6),
  // The company's money
  amounts_shown: toned(Eye, '#8b93a7', 1.8),
  amounts_hidden: toned(EyeClosed, '#8b93a7', 1.8),
  payable: toned(BanknoteArrowUp, '#fff', 1.2),
  receivable: toned(BanknoteArrowDown, '#fff', 1.2),
  // Messages and reports
  home_icon_message: appTile(MessageSquareText, 'blue'),
  home_icon_paymented: appTile(BanknoteArrowUp, 'blue'),
  home_icon_unpayment: appTile(ClockArrowUp, 'orange'),
  home_icon_repayment: appTile(BanknoteArrowDown, 'green'),
  home_icon_unrepayment: appTile(ClockArrowDown, 'violet'),
  // Travel and other services
  home_icon_travel: toned(TrainFront, Color.themeColor, 1.6),
  home_icon_plane: toned(Plane, '#f5862b', 1.6),
  home_icon_hotel: toned(BedDouble, '#1ea97c', 1.6),
  home_icon_loan: appTile(HandCoins, 'orange'),
  home_icon_buy: appTile(ShoppingBag, 'blue'),
  // The strips of the banner
  banner_1: banner('发票拍照识别', '录入不用手打，自动查验真伪', ['#2a3fd4', '#5a94ff'], ScanLine),
  banner_2: banner('报销移动办理', '随手提交，进度实时可见', ['#ff8a4c', '#ffb964'], ReceiptText),
  banner_3: banner('审批一键处理', '待办集中查看，批量通过', ['#12a58c', '#5fd0a6'], CircleCheckBig),
  banner_4: banner('资金一目了然', '收支报表，随时随地查看', ['#6a4be8', '#a78bfa'], ChartPie),
  banner_5: banner('差旅在线预订', '火车票、机票、酒店一站搞定', ['#0e8fd6', '#5cc4f2'], Plane),
  banner_6: banner('合同收付有数', '履约进度与余额清晰可见', ['#e8546b', '#ff9a8b'], FileCheck),
  banner_7: banner('现金流早知道', '日报、周报按时送达', ['#24357a', '#5470c6'], CalendarDays),
}

/** The pictures of the home pages. */
export const Picture = pictureTable(pictures)
/**
 * A union of the keys, such as 'payable' or 'banner_1'. A new entry joins it without further
 * edits, and removing one makes code that still names it literally fail to compile.
 */
export type PictureName = keyof typeof pictures
