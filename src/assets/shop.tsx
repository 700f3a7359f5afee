/*
 * Collects the shop's line icons under names, each with a default colour and weight that a caller
 * can override.
 */
import ArrowDownNarrowWide from 'lucide-react-native/icons/arrow-down-narrow-wide'
import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow'
import Headset from 'lucide-react-native/icons/headset'
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import SquarePen from 'lucide-react-native/icons/square-pen'
import Trash2 from 'lucide-react-native/icons/trash-2'
import { Color } from '@/service/Color'
import { toned } from './drawings/marks'
import { pictureTable } from './pictureTable'

/**
 * Both price icons carry a downward arrow; the bars tell them apart, running from narrow to wide
 * for `price_up` and from wide to narrow for `price_down`.
 */
const pictures = {
  cart: toned(ShoppingCart, '#48454e', 1.8),
  service_phone: toned(Headset, '#48454e', 1.8),
  bin: toned(Trash2, '#fff', 1.8),
  grey_bin: toned(Trash2, '#999', 1.8),
  edit_address: toned(SquarePen, '#999', 1.8),
  price_up: toned(ArrowDownNarrowWide, Color.themeColor, 1.8),
  price_down: toned(ArrowDownWideNarrow, Color.themeColor, 1.8),
}

export const Picture = pictureTable(pictures)
