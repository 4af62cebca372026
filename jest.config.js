const transformed = [
  '(jest-)?react-native(-[^/]*)?',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?',
  'expo-.*',
  '@expo-google-fonts',
  'react-redux',
  '@reduxjs',
  '@noble',
  'cookie',
]

module.exports = {
  preset: 'jest-expo/android',
  // In ms. The local league's tests play whole weeks, which takes long on a busy machine.
  testTimeout: 180_000,
  // Restarts workers above this size, since test files don't free all of their memory.
  workerIdleMemoryLimit: '1500MB',
  // React Redux checks this. Without it, nested connected components miss changes of the store.
  globals: { navigator: { product: 'ReactNative' } },
  // Jest's sandbox makes each look-up of a global slow, and React needs many. These are looked up
  // once for each module. Nothing that fake timers replace can be in this list.
  sandboxInjectedGlobals: [
    'Array',
    'Error',
    'JSON',
    'Map',
    'Math',
    'Number',
    'Object',
    'Set',
    'String',
  ],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/src/testing/setup.ts'],
  testPathIgnorePatterns: [
    '/node_modules/',
    '/.tmp/',
    '/e2e/',
    '/gallery/',
    '/phone/',
    '/android/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/.tmp/', '<rootDir>/dist/'],
  transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')})(/|$))`],
  moduleNameMapper: {
    // Jest reads each font as text. One small font for all saves 6 MB in each test file.
    '\\.ttf$': '<rootDir>/assets/fonts/QORIcons.ttf',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
}
