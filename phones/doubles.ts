/*
 * Puts doubles in the place of native modules before the app is loaded. Storage goes through
 * mockTexts to maps kept in disk.ts, so when jest.resetModules makes the factories run again, the
 * new run finds the texts of the one before. Settings and network are made once here and shared by
 * all runs.
 */
import 'react-native-gesture-handler/jestSetup'
import { randomBytes } from 'node:crypto'
import { NativeModules, Platform } from 'react-native'
import { readSettings } from '../settings/read.js'
import { textsOf as mockTexts } from './disk'
import { xmlHttpRequests } from './network'

// Only what truly takes a phone; everything else runs as it is.

const mockSettings = readSettings(process.env[`SERVICES_OF_${Platform.OS}`])
/**
 * Jest lifts the mocks above the imports and lets a factory use outer variables whose names begin
 * with "mock", so these names must keep that beginning.
 */
const mockNetwork = xmlHttpRequests()

// The length counts bytes, not characters: 16 bytes become 24 characters of base64.
NativeModules.RNGetRandomValues = { getRandomBase64: (length: number) => randomBytes(length).toString('base64') }

jest.mock('react-native/Libraries/Network/RCTNetworking', () => ({ __esModule: true, default: mockNetwork }))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('../src/ui/sheets/nativeSheetDouble'))
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open() {}, async dismiss() {} },
}))
jest.mock('@react-native-community/netinfo', () => ({
  addEventListener: (listen: (state: object) => void) => {
    // The listener hears only after addEventListener has returned. It is told of a connection even
    // while setConnection(false) makes requests fail.
    setTimeout(listen, 0, { isConnected: true })
    return () => {}
  },
}))

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { settings: mockSettings } } },
}))
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }))
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '4.30.0',
  nativeBuildVersion: '1',
  getAndroidId: () => 'a phone',
  getIosIdForVendorAsync: async () => 'a phone',
}))
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }))
jest.mock('expo-file-system', () => ({ File: class {}, Paths: {} }))
jest.mock('expo-sharing', () => ({ shareAsync: async () => {} }))
jest.mock('expo-tracking-transparency', () => {
  const refused = async () => ({ granted: false })
  return { getTrackingPermissionsAsync: refused, requestTrackingPermissionsAsync: refused }
})
jest.mock('expo-video', () => ({ useVideoPlayer: () => ({ play() {} }), VideoView: () => null }))

jest.mock('expo-secure-store', () => {
  const texts = mockTexts('keychain')
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    // Without room this throws at once, whereas the async setItem of the device storage below
    // rejects its promise.
    setItem: (key: string, text: string) => void texts.set(key, text),
  }
})
jest.mock('react-native-mmkv', () => ({
  deleteMMKV: (id: string) => mockTexts(id).clear(),
  // Stores with the same id share their texts. The ids lie beside "keychain" and "device" on one
  // disk, so a store with either name would mix with that storage.
  createMMKV: ({ id = 'default' } = {}) => {
    const texts = mockTexts(id)
    return {
      // A missing key gives undefined here, but null in the other two storages.
      getString: (key: string) => texts.get(key),
      set: (key: string, text: string) => void texts.set(key, text),
      getAllKeys: () => [...texts.keys()],
      remove: (key: string) => texts.delete(key),
      clearAll: () => texts.clear(),
    }
  },
}))
jest.mock('@react-native-async-storage/async-storage', () => {
  const texts = mockTexts('device')
  const storage = {
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, text: string) => void texts.set(key, text),
    removeItem: async (key: string) => void texts.delete(key),
    clear: async () => texts.clear(),
  }
  return { __esModule: true, default: storage }
})
