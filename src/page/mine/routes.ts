/** The parameters of this area's pages. */
export interface MineRoutes {
  MinePage: undefined
  SettingPage: undefined
}
