import Archive from 'lucide-react-native/icons/archive'
import BadgeCheck from 'lucide-react-native/icons/badge-check'
import BookOpen from 'lucide-react-native/icons/book-open'
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business'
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
import Receipt from 'lucide-react-native/icons/receipt'
import Stamp from 'lucide-react-native/icons/stamp'
import UsersRound from 'lucide-react-native/icons/users-round'
import WalletMinimal from 'lucide-react-native/icons/wallet-minimal'
import { appTile } from './drawings/AppTile'
import { disc } from './drawings/marks'
import { pictureTable } from './pictureTable'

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
  // The editor's signs
  add_app: disc('plus', '#1ea97c'),
  remove_app: disc('minus', '#ee5a5f'),
}

/** The pictures of the work apps, under the names that stored arrangements hold. */
export const Picture = pictureTable(pictures)
export type PictureName = keyof typeof pictures
export const isPictureName = (name: string): name is PictureName => Object.hasOwn(pictures, name)
