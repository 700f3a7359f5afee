import Building2 from 'lucide-react-native/icons/building-2'
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import Search from 'lucide-react-native/icons/search'
import UserRound from 'lucide-react-native/icons/user-round'
import { Color } from '@/service/Color'
import { CompanyHouse } from './drawings/CompanyHouse'
import { LoginCorner, LoginWaves } from './drawings/loginEdges'
import { Logo } from './drawings/Logo'
import { toned } from './drawings/marks'
import { Skyline } from './drawings/Skyline'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The pictures of choosing, creating and joining a company, and of the login with a company's code. */
export const Picture = pictureTable({
  login_new_company: CompanyHouse,
  company_logo_default: tile(Building2, '#8ea4f6'),
  select_company_bg: Skyline,
  tourist_mode: toned(UserRound, '#fff'),
  tf_search: toned(Search, '#fff', 2.4),
  login_logo: Logo,
  login_left_top: LoginCorner,
  login_bottom: LoginWaves,
  login_tip: toned(CircleQuestionMark, Color.themeColor),
})
