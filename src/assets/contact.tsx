import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right'
import Bell from 'lucide-react-native/icons/bell'
import Building2 from 'lucide-react-native/icons/building-2'
import CreditCard from 'lucide-react-native/icons/credit-card'
import Ellipsis from 'lucide-react-native/icons/ellipsis'
import EyeOff from 'lucide-react-native/icons/eye-off'
import Phone from 'lucide-react-native/icons/phone'
import SquarePen from 'lucide-react-native/icons/square-pen'
import Trash2 from 'lucide-react-native/icons/trash-2'
import UsersRound from 'lucide-react-native/icons/users-round'
import Wallet from 'lucide-react-native/icons/wallet'
import { Color } from '@/service/Color'
import { toned } from './drawings/marks'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The pictures of contacts and accounts. */
export const Picture = pictureTable({
  switch_side: toned(ArrowLeftRight, '#fff', 2),
  more: toned(Ellipsis, '#fff', 2.2),
  reminders: tile(Bell, '#f59a3e'),
  phone: toned(Phone, Color.themeColor, 1.8),
  // Lines of menus
  employees: toned(UsersRound, '#48454e', 1.8),
  counterparties: toned(Building2, '#48454e', 1.8),
  hide: toned(EyeOff, '#48454e', 1.8),
  alipay: tile(Wallet, '#2f86e6'),
  bank_card: tile(CreditCard, Color.themeColor),
  account_edit: toned(SquarePen, '#80848f', 1.8),
  account_del: toned(Trash2, '#80848f', 1.8),
})
