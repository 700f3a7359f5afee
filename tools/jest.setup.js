jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

// The first test of a file also loads the app's libraries, which takes long on a busy machine.
jest.setTimeout(20_000)

// What the native side of a phone brings along and the presets don't replace.
const { NativeModules } = require('react-native')
const { WebSocket } = require('ws')

Object.assign(NativeModules, {
  RNCWebViewModule: {},
  ReactNativeBlobUtil: {
    getConstants: () => ({}),
    addListener() {},
    removeListeners() {},
    enableProgressReport() {},
    fetchBlob() {},
  },
})
globalThis.expo.modules.ExpoIntentLauncher = { startActivity: async () => ({ resultCode: -1 }) }
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
}))
Object.assign(globalThis, { WebSocket, navigator: { product: 'ReactNative' } })
