jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

// The first test of a file also loads the app's libraries, which takes long on a busy machine.
jest.setTimeout(20_000)
