import { GuideExpense } from './drawings/GuideExpense'
import { GuidePay } from './drawings/GuidePay'
import { GuideReport } from './drawings/GuideReport'
import { LoginHead } from './drawings/LoginHead'
import { Logo } from './drawings/Logo'
import { pictureTable } from './pictureTable'

/** The pictures of the welcome guide and of the login. */
export const Picture = pictureTable({
  logo: Logo,
  login_head: LoginHead,
  guide_expense: GuideExpense,
  guide_report: GuideReport,
  guide_pay: GuidePay,
})
