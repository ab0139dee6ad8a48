const esModules = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  '@sentry',
  '@gorhom',
  '@shopify',
  '@noble',
  '@sbaiahmed1',
  '@reduxjs',
  'immer',
  'react-redux',
  'lucide-react-native',
  'i18next',
  'htmlparser2',
  'dom(handler|utils|elementtype|-serializer)',
  'entities',
  'hono',
];

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/framework', '<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/test'],
  testMatch: ['**/*.test.ts?(x)'],
  resolver: 'react-native-reanimated/jest/resolver',
  moduleNameMapper: {
    // Jest has no XMLHttpRequest, so requests go out through Node's own HTTP client.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
    '^@framework$': '<rootDir>/framework/index.ts',
    '^@(framework|src|sandbox|test)/(.*)$': '<rootDir>/$1/$2',
  },
  transform: { '\\.mjs$': ['babel-jest', { caller: { name: 'metro', platform: 'android' } }] },
  transformIgnorePatterns: [
    `/node_modules/(?!(${esModules.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '@shopify/flash-list/jestSetup',
    '<rootDir>/test/uiKits.ts',
    '<rootDir>/test/kits.ts',
  ],
  testTimeout: 60_000,
  // A worker that has held the whole app needs more than the usual half second to free it and exit.
  workerGracefulExitTimeout: 10_000,
  workerIdleMemoryLimit: '1500MB',
};
