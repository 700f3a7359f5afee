import BookUser from 'lucide-react-native/icons/book-user'
import QrCode from 'lucide-react-native/icons/qr-code'
import { Color } from '@/service/Color'
import { toned } from './drawings/marks'
import { pictureTable } from './pictureTable'

/** The pictures of payments and receipts. */
export const Picture = pictureTable({
  contact_book: toned(BookUser, Color.themeColor, 1.8),
  payment_code: toned(QrCode, '#ff031b'),
})
