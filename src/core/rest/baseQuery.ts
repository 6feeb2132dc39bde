import { type BaseQueryFn, type FetchArgs, type FetchBaseQueryError, fetchBaseQuery } from '@reduxjs/toolkit/query'
import { Mutex } from 'async-mutex'
import { type AuthState, setAccessToken, setIdToken } from '@/account/session'
import type { PersistedSettings } from '@/core/store/settingsSlice'
import { setIsBusy } from '@/core/store/uiSlice'
import { identity, settings } from '@/platform'
import { endSession } from './session'

type State = { auth: AuthState; persistedSettings: PersistedSettings }

const send = fetchBaseQuery({
  baseUrl: settings.AWS_API_BASE_URL,
  prepareHeaders: (headers, { getState }) => {
    const { auth, persistedSettings } = getState() as State
    const language = persistedSettings.selectedLanguage
    if (auth.idToken) headers.set('Authorization', `Bearer ${auth.idToken}`)
    if (language) headers.set('accept-language', language === 'en' ? 'en-US' : language)
    return headers
  },
})

const refreshing = new Mutex()

export const baseQueryWithReauth: BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError> = async (
  request,
  api,
  options,
) => {
  await refreshing.waitForUnlock()
  const first = await send(request, api, options)
  const { auth } = api.getState() as State
  if (first.error?.status !== 401 || !auth.accessToken) return first
  if (refreshing.isLocked()) {
    await refreshing.waitForUnlock()
    return send(request, api, options)
  }
  const release = await refreshing.acquire()
  try {
    const tokens = auth.idToken ? await identity.tokens({ forceRefresh: true }) : null
    if (!tokens) {
      endSession(api.dispatch, 'Token expired')
      return first
    }
    api.dispatch(setIdToken(tokens.idToken))
    api.dispatch(setAccessToken(tokens.accessToken))
    return await send(request, api, options)
  } finally {
    release()
    api.dispatch(setIsBusy(false))
  }
}
