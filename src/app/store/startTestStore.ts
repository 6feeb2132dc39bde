import { configureStore } from '@reduxjs/toolkit'
import { cachedSearchApi } from '@/content/search/cache'
import { apiSlice } from '@/core/rest'
import { provideStore } from '@/core/store/access'
import { rootReducer } from './create'

/** For tests that need the whole state and its requests, but nothing that follows from them. */
export function startTestStore() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(
        apiSlice.middleware,
        cachedSearchApi.middleware,
      ),
    // Batches wait for a drawn frame, which a test doesn't have.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  })
  provideStore(store)
  return store
}
