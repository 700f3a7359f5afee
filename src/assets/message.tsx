/*
 * Gives each kind of service reminder a white icon on its own coloured disc, and exports the
 * picture component together with the type of its names.
 */
import Bell from 'lucide-react-native/icons/bell'
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check'
import CreditCard from 'lucide-react-native/icons/credit-card'
import HandCoins from 'lucide-react-native/icons/hand-coins'
import Wallet from 'lucide-react-native/icons/wallet'
import { Color } from '@/service/Color'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The kinds of service reminders. */
const pictures = {
  system_reminder: tile(Bell, Color.themeColor),
  approval_reminder: tile(ClipboardCheck, '#f59a3e'),
  payment_reminder: tile(CreditCard, '#f0616d'),
  paying_reminder: tile(Wallet, '#7c6cf2'),
  receiving_reminder: tile(HandCoins, '#2fb98a'),
}
/**
 * Read from the table's keys, so a new kind needs only a new entry above.
 */
export type PictureName = keyof typeof pictures
export const Picture = pictureTable(pictures)
