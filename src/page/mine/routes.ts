/** The parameters of this area's pages. */
export interface MineRoutes {
  MinePage: undefined
  SettingPage: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends MineRoutes {}
}
