import CreditCard from 'lucide-react-native/icons/credit-card'
import SquarePen from 'lucide-react-native/icons/square-pen'
import Trash2 from 'lucide-react-native/icons/trash-2'
import { Color } from '@/service/Color'
import { toned } from './drawings/marks'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The pictures of contacts and accounts. */
export const Picture = pictureTable({
  bank_card: tile(CreditCard, Color.themeColor),
  account_edit: toned(SquarePen, '#80848f', 1.8),
  account_del: toned(Trash2, '#80848f', 1.8),
})
