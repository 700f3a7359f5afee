// Dates read as in China, on every machine.
process.env.TZ = 'Asia/Shanghai'
// No test talks to a service that somebody has set.
for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name]
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'

const transformed = [
  '(jest-|lucide-)?react-native[a-z-]*',
  '@react-native(-community)?',
  'expo[a-z-]*',
  '@expo(nent)?',
  '@react-navigation',
  'react-redux',
  '@vant',
  'pinyin-pro',
  'd3-(array|path|shape)',
  'internmap',
  'aedes',
  'mqtt',
]

const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
  // The built app holds a copy of public/, and jest would find two packages of one name.
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
}

const app = {
  ...shared,
  // The icons come as .mjs, which the preset leaves as it is.
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')})(/|$))`],
  setupFilesAfterEnv: ['<rootDir>/tools/jest.setup.js'],
}

// Services and the local service need no phone: they run in plain Node, the rest as on an Android phone.
module.exports = {
  // Says that a test hangs, not that the machine is busy.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      displayName: 'service',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src/service,src/store,local-service,tools}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      // The build's settings come through this module of Expo; the broker of live events knows `import` alone.
      transformIgnorePatterns: ['/node_modules/(?!(expo/virtual|aedes)/)'],
    },
    {
      ...app,
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/{app,platform,screen,component,attachment,page,assets}/**/*.test.{ts,tsx}'],
    },
    {
      ...app,
      displayName: 'iOS',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/app/everyPage/*.test.ts'],
    },
  ],
}
