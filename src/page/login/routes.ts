import type { Id } from '@/service/ApiReply'
import type { GatewayCompany } from '@/service/endpoints/corpListApi'
import type { Corporation } from '@/service/UserData'

/** What the service knows a login by that began with a company's code. */
export interface CompanyLogin {
  device: string
  deviceInfo: string
  /** The phone, "@" and the company's code. */
  loginName: string
  password: string
}

export interface LoginRoutes {
  WelcomeGuide: undefined
  Welcome: undefined
  LoginIndex: undefined
  LoginWithPhone: undefined
  LoginWithAccount: undefined
  /** What the code is for says `type`: one of the `SMS_` values of `Constants`. */
  MessageAuthed: { type: string; phone: string; password?: string }
  FinishLoginInfo: { phone: string; userId?: Id; name: string }
  ResetPassword: { phone: string; captcha: string }

  CompareLogined: undefined
  ChooseCompany: { phone: string; companyList: Corporation[] }
  NewCompany: undefined
  SearchCompany: { phone: string } | undefined
  ApplyJoinHistory: undefined

  SelectCompany: undefined
  Login: { companyData?: GatewayCompany } | undefined
  MessageAuth: { phone: string; loginData: CompanyLogin; companyCode: string }
  LoginProblem: undefined
  AgreenRule: { type: string }
}

declare module '@/service/routes' {
  interface RouteParams extends LoginRoutes {}
}
