export { MinePage } from './MinePage'
export { SettingPage } from './SettingPage'
