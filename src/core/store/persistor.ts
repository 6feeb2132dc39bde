import type { Persistor } from 'redux-persist'
import { rootStorage } from './persistence/config'

let current: Persistor | undefined

export const providePersistor = (created: Persistor) => {
  current = created
}

/** What the rest of the app may do with the stored state. */
export const persistor = {
  /** Writes at once what would be written soon. A page that is being left doesn't wait, so both begin before either ends. */
  async flush(): Promise<void> {
    await Promise.all([current?.flush(), rootStorage.flush()])
  },
  /** Nothing of this run is written any more: what is stored belongs to another. */
  stop(): void {
    current?.pause()
    rootStorage.drop()
  },
  purge: async (): Promise<void> => {
    await current?.purge()
  },
}
