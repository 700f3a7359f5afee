import '@/platform/installDevice'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { allowCallbacks } from './allowCallbacks'
import { App } from './App'
import { readDevice } from './readDevice'
import { pageLoader } from './screens'

export function start() {
  allowCallbacks()
  readDevice()
  AppRegistry.registerComponent('FenvoraMobile', () => App)
  registerRootComponent(App)
  // Nearly every start ends on the home page: its code comes while the first things are drawn. The page tells of a
  // failure.
  pageLoader('MainTab')().catch(() => {})
}
