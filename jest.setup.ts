import 'react-native-gesture-handler/jestSetup'

// What only a phone can answer; everything of ours runs as it is.
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { settings: jest.requireActual('./settings/read.js').readSettings() } } },
}))
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }))
jest.mock('expo-file-system', () => ({ File: class {}, Paths: {} }))
jest.mock('expo-sharing', () => ({ shareAsync: async () => {} }))
jest.mock('@react-native-community/netinfo', () => ({ addEventListener: () => () => {} }))
jest.mock('@react-native-community/datetimepicker', () => () => null)
// What the reporting services are told: tests read it from this mock instead of sending it.
jest.mock('./src/platform/reporting/recorder', () => ({ record: jest.fn() }))
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>()
  return {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, text: string) => items.set(key, text),
  }
})
jest.mock('react-native-mmkv', () => ({
  deleteMMKV: () => true,
  createMMKV: () => {
    const items = new Map<string, string>()
    return {
      getString: (key: string) => items.get(key),
      set: (key: string, text: string) => items.set(key, text),
      remove: (key: string) => items.delete(key),
      getAllKeys: () => [...items.keys()],
      clearAll: () => items.clear(),
    }
  },
}))

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./src/ui/sheets/nativeSheetDouble'))

// It gives up after a second: a busy machine is no failure.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 30_000 })
  return library
})
