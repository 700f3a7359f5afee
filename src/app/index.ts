import '@/platform/installDevice'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { App } from './App'
import { readDevice } from './readDevice'

readDevice()
AppRegistry.registerComponent('FenvoraMobile', () => App)
registerRootComponent(App)
