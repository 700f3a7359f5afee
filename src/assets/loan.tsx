import Building2 from 'lucide-react-native/icons/building-2'
import CreditCard from 'lucide-react-native/icons/credit-card'
import HandCoins from 'lucide-react-native/icons/hand-coins'
import Headset from 'lucide-react-native/icons/headset'
import House from 'lucide-react-native/icons/house'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import Share2 from 'lucide-react-native/icons/share-2'
import UsersRound from 'lucide-react-native/icons/users-round'
import { appTile } from './drawings/AppTile'
import { banner } from './drawings/Banner'
import { disc, ring, toned } from './drawings/marks'
import { PropertyPages } from './drawings/PropertyPages'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

const pictures = {
  varlo_bannar: banner('企业贷款', '最快当天放款', ['#3d5eff', '#7d9bff'], HandCoins),
  varlo_home: appTile(House, 'blue'),
  varlo_credit: appTile(CreditCard, 'red'),
  varlo_share: toned(Share2, '#fff', 1.8),
  service: toned(Headset, '#fff', 1.8),
  // The kinds of loan in the list
  mortgage: appTile(Building2, 'blue'),
  credit: appTile(CreditCard, 'orange'),
  // Where the card can be shared, 65 x 65
  share_wechat: tile(MessageCircle, '#2fb96a'),
  share_friends: tile(UsersRound, '#2fb98a'),
  share_qq: tile(MessageCircle, '#3a8ee6'),
  // The steps of an application
  reached: disc('tick'),
  ahead: ring(null, '#c3c7d0'),
  /** The two pages of a property certificate that are wanted, 240 x 150. */
  property_pages: PropertyPages,
}

export const Picture = pictureTable(pictures)
