const mockSecure = new Map<string, string>()
const mockStore = new Map<string, string>()

jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockSecure.get(name) ?? null,
  setItem: (name: string, text: string) => void mockSecure.set(name, text),
}))
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({ getString: (name: string) => mockStore.get(name) }),
  deleteMMKV: () => mockStore.clear(),
}))

const readAfterStart = () => {
  jest.resetModules()
  const { encryptedStorage } = jest.requireActual<typeof import('./encrypted')>('./encrypted')
  return encryptedStorage('state').getItem('language')
}

it('reads what was stored, but drops what a backup brought to a phone without its key', async () => {
  mockSecure.set('morsella.storage-key', 'sixteen-letters!')
  mockStore.set('language', 'es')
  expect(await readAfterStart()).toBe('es')
  mockSecure.clear()
  expect(await readAfterStart()).toBeNull()
  expect(mockSecure.get('morsella.storage-key')).toHaveLength(16)
})
