export interface MineRoutes {
  MinePage: undefined
  SettingPage: undefined
  UserInfo: undefined
  /** `type`: one of the `Edit…` codes of `Constants`. */
  EditInfo: { type: string; value?: string }
  AccountSafety: undefined
  ModifyPassword: undefined
  PaymentPassword: undefined
  About: undefined
  ServiceRule: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends MineRoutes {}
}
