/** Packages that ship untranspiled or ES module code. */
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community|-async-storage)?',
  'expo(nent)?',
  '@expo(nent)?',
  'expo-.*',
  '@shopify',
  '@gorhom',
  '@react-navigation',
  '@native-html',
  'react-native-.*',
  'lucide-react-native',
  '@apollo/client',
  'standard-navigation',
  'jose',
  'stringify-entities',
  'character-entities-(html4|legacy)',
  'until-async',
  'cookie',
  'react-redux',
  '@reduxjs',
  'immer',
]

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,services,scripts}/**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm/)?(${transpiled.join('|')})(/|$))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^~assets/(.*)$': '<rootDir>/assets/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  setupFiles: ['<rootDir>/jest.setup.ts'],
  // Ends tests that hang; a slow or busy machine is no failure.
  testTimeout: 60_000,
}
