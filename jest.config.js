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
  // The league's own tests play whole weeks, and a busy machine takes its time.
  testTimeout: 60_000,
  // Test files leave memory behind, which would be too much for a small machine.
  workerIdleMemoryLimit: '1500MB',
  // Else a connected component inside another one never hears of the store's changes.
  globals: { navigator: { product: 'ReactNative' } },
  setupFiles: ['react-native-gesture-handler/jestSetup'],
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
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
}
