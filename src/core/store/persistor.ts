import type { Persistor } from 'redux-persist'
import { rootStorage } from './persistence/config'

let current: Persistor | undefined

export const providePersistor = (created: Persistor) => {
  current = created
}

/** What the rest of the app may do with the stored state. */
export const persistor = {
  /** Writes at once what would be written soon. */
  async flush(): Promise<void> {
    await current?.flush()
    await rootStorage.flush()
  },
  purge: async (): Promise<void> => {
    await current?.purge()
  },
}
