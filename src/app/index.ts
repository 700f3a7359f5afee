import '@/platform/installDevice'
import { registerRootComponent } from 'expo'
import { AppRegistry, InteractionManager, Platform } from 'react-native'
import { App } from './App'
import { readDevice } from './readDevice'

// Else the browser draws new rows of a list when it is idle, and under a scrolling finger it never is.
if (Platform.OS === 'web') InteractionManager.setDeadline(50)
readDevice()
AppRegistry.registerComponent('FenvoraMobile', () => App)
registerRootComponent(App)
