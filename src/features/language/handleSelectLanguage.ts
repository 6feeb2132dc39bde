/*
 * A thunk that stores the chosen language, closes the food suggestions and starts the food search
 * again, marking the app busy meanwhile.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { foodSearch } from '@/content/state'
import { forgetWords } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { type AppDispatch, type RootState, setIsBusy, setSelectedLanguage } from '@/core/store'
import type { Language } from '@/i18n'

const createAction = createAsyncThunk.withTypes<{ dispatch: AppDispatch; state: RootState; rejectValue: string }>()

/** Everything that was fetched in the old language is asked for again; nothing here waits for the answers. */
export const handleSelectLanguage = createAction<void, Language>(
  'persistedSettings/selectLanguage',
  async (language, { dispatch, getState, rejectWithValue }) => {
    // Read before anything is dispatched, so the steps below can't alter the answer.
    const wasSignedIn = isLoggedInSelector(getState())
    dispatch(setIsBusy(true))
    try {
      dispatch(setSelectedLanguage(language))
      dispatch(foodSearch.setShowSuggestions(false))
      void dispatch(foodSearch.askAgain())
      if (wasSignedIn) dispatch(forgetWords())
    } catch {
      // Dispatching the thunk doesn't throw; a caller sees a failure only in the resulting action.
      return rejectWithValue('Something went wrong')
    } finally {
      // Runs after a failure too, or the app would stay busy.
      dispatch(setIsBusy(false))
    }
  },
)
