/**
 * Loads the module of a page only when its loader is called.
 */
export const screens = {
  MinePage: () => import('./MinePage'),
  SettingPage: () => import('./SettingPage'),
}
