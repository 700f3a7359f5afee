/*
 * Maps the short names of the work apps to coloured tiles and exports three things built on that
 * one table: the component that draws a name, the type of the names, and a check for names that
 * arrive as plain strings. Literal names are verified by the compiler, but stored ones are known
 * only at run time. Such a string should pass the check before it reaches `Picture`, because a
 * name without an entry yields an undefined component, and React throws when it renders one.
 */
import Archive from 'lucide-react-native/icons/archive'
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right'
import BadgeCheck from 'lucide-react-native/icons/badge-check'
import BookOpen from 'lucide-react-native/icons/book-open'
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business'
import ChartColumn from 'lucide-react-native/icons/chart-column'
import ChartLine from 'lucide-react-native/icons/chart-line'
import ChartPie from 'lucide-react-native/icons/chart-pie'
import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import CreditCard from 'lucide-react-native/icons/credit-card'
import FileClock from 'lucide-react-native/icons/file-clock'
import FileDown from 'lucide-react-native/icons/file-down'
import FilePen from 'lucide-react-native/icons/file-pen'
import FileText from 'lucide-react-native/icons/file-text'
import FileUp from 'lucide-react-native/icons/file-up'
import HandCoins from 'lucide-react-native/icons/hand-coins'
import Handshake from 'lucide-react-native/icons/handshake'
import IdCard from 'lucide-react-native/icons/id-card'
import LayoutGrid from 'lucide-react-native/icons/layout-grid'
import PiggyBank from 'lucide-react-native/icons/piggy-bank'
import Receipt from 'lucide-react-native/icons/receipt'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import Scale from 'lucide-react-native/icons/scale'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import Split from 'lucide-react-native/icons/split'
import Stamp from 'lucide-react-native/icons/stamp'
import TrendingUp from 'lucide-react-native/icons/trending-up'
import UsersRound from 'lucide-react-native/icons/users-round'
import WalletCards from 'lucide-react-native/icons/wallet-cards'
import WalletMinimal from 'lucide-react-native/icons/wallet-minimal'
import { appTile } from './drawings/AppTile'
import { disc } from './drawings/marks'
import { pictureTable } from './pictureTable'

/**
 * The keys are data as well as code: after a rename, an arrangement stored with the old key no
 * longer matches any entry. Icons and colours can change freely, since only the name is looked up.
 */
const pictures = {
  // Documents
  wddj: appTile(FileText, 'blue'),
  djgl: appTile(Archive, 'violet'),
  // Invoices
  jxfp: appTile(FileDown, 'green'),
  xxfp: appTile(FileUp, 'orange'),
  dqrfp: appTile(FileClock, 'red'),
  kpsq: appTile(FilePen, 'sky'),
  kpxx: appTile(IdCard, 'blue'),
  // Office and company
  xmgl: appTile(BriefcaseBusiness, 'violet'),
  htgl: appTile(Handshake, 'sky'),
  yzsq: appTile(Stamp, 'red'),
  yggl: appTile(UsersRound, 'green'),
  // Requests that the work page starts
  byjjz: appTile(HandCoins, 'orange'),
  zfsq: appTile(CreditCard, 'blue'),
  dkbx: appTile(Receipt, 'red'),
  fygz: appTile(ClipboardList, 'violet'),
  fyhx: appTile(BadgeCheck, 'green'),
  qysk: appTile(WalletMinimal, 'sky'),
  sszb: appTile(BookOpen, 'orange'),
  qbgn: appTile(LayoutGrid, 'blue'),
  // Ways to whole areas
  rccg: appTile(ShoppingCart, 'green'),
  fpgz: appTile(ReceiptText, 'sky'),
  bgyp: appTile(ShoppingBag, 'blue'),
  dkfw: appTile(PiggyBank, 'orange'),
  wdzh: appTile(WalletCards, 'violet'),
  jygl: appTile(ChartLine, 'red'),
  szlx: appTile(ChartPie, 'green'),
  szly: appTile(Split, 'sky'),
  xjl: appTile(ArrowLeftRight, 'blue'),
  cwgk: appTile(ChartColumn, 'orange'),
  lrb: appTile(TrendingUp, 'red'),
  zcfzb: appTile(Scale, 'violet'),
  // The editor's signs
  add_app: disc('plus', '#1ea97c'),
  remove_app: disc('minus', '#ee5a5f'),
}

/** The pictures of the work apps, under the names that stored arrangements hold. */
export const Picture = pictureTable(pictures)
/**
 * Follows the table's keys, so it needs no edit when an app is added.
 */
export type PictureName = keyof typeof pictures
/**
 * Narrows a plain string to a usable name. `Object.hasOwn` looks at the table's own keys only,
 * whereas `in` would also accept inherited ones such as 'toString'. The match is exact: 'wddj'
 * passes and 'WDDJ' does not. The editor's signs share the table, so 'add_app' passes too.
 */
export const isPictureName = (name: string): name is PictureName => Object.hasOwn(pictures, name)
