/**
 * Checks the encrypted store against two maps, one for the phone's secure storage and one for the
 * store's file. The maps outlive a module reset, so each `start` acts as a new launch on the same
 * phone. Nothing empties them between the tests, which therefore run on what the one before has
 * left.
 */
const mockSecure = new Map<string, string>()
const mockStore = new Map<string, string>()
let mockIsFull = false

jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockSecure.get(name) ?? null,
  setItem: (name: string, text: string) => void mockSecure.set(name, text),
}))
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    getString: (name: string) => mockStore.get(name),
    set(name: string, text: string) {
      if (mockIsFull) throw new Error('No room')
      mockStore.set(name, text)
    },
  }),
  deleteMMKV: () => mockStore.clear(),
}))

const start = () => {
  // The key is looked up while the module loads, so only a fresh load sees what the maps hold now.
  jest.resetModules()
  const { encryptedStorage } = jest.requireActual<typeof import('./encrypted')>('./encrypted')
  return encryptedStorage('state')
}
const readAfterStart = () => start().getItem('language')

it('reads what was stored, but drops what a backup brought to a phone without its key', async () => {
  mockSecure.set('morsella.storage-key', 'sixteen-letters!')
  mockStore.set('language', 'es')
  expect(await readAfterStart()).toBe('es')
  // The texts stay while the key goes, as after a backup: the next start deletes them and makes a
  // new key.
  mockSecure.clear()
  expect(await readAfterStart()).toBeNull()
  expect(mockSecure.get('morsella.storage-key')).toHaveLength(16)
})

it('goes by what a full phone refuses, and stores it once there is room', async () => {
  const storage = start()
  await storage.setItem('log', 'Two spoons')
  mockIsFull = true
  await storage.setItem('log', 'Three spoons')
  expect(await storage.getItem('log')).toBe('Three spoons')
  mockIsFull = false
  // This write finds room and takes the waiting `log` along. The next launch has an empty
  // `unstored`, so it can read the text from the store alone.
  await storage.setItem('language', 'es')
  expect(await start().getItem('log')).toBe('Three spoons')
})
