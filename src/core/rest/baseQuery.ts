import { type BaseQueryFn, type FetchArgs, type FetchBaseQueryError, fetchBaseQuery } from '@reduxjs/toolkit/query'
import { Mutex } from 'async-mutex'
import { type AuthState, setAccessToken, setIdToken } from '@/core/session'
import type { PersistedSettings } from '@/core/store/settings/slice'
import { setIsBusy } from '@/core/store/uiSlice'
import { identity, PATIENCE_MS, settings } from '@/platform'
import { endSession, hasSession } from './session'

type State = { auth: AuthState; persistedSettings: PersistedSettings }
type Refusal = { error: FetchBaseQueryError }

/** Who refuses may do so in words, such as a proxy: what counts then is the status. */
async function readBody(response: Response): Promise<unknown> {
  const text = await response.text()
  try {
    return text ? JSON.parse(text) : null
  } catch (error) {
    if (response.ok) throw error
    return text
  }
}

const send = fetchBaseQuery({
  baseUrl: settings.AWS_API_BASE_URL,
  headers: { accept: 'application/json' },
  responseHandler: readBody,
  // One request that never ends would hold back the refresh of everything else.
  timeout: PATIENCE_MS,
  prepareHeaders: (headers, { getState }) => {
    const { auth, persistedSettings } = getState() as State
    const language = persistedSettings.selectedLanguage
    if (auth.idToken) headers.set('Authorization', `Bearer ${auth.idToken}`)
    if (language) headers.set('accept-language', language === 'en' ? 'en-US' : language)
    return headers
  },
})

const refreshing = new Mutex()

const nobodySignedIn: Refusal = { error: { status: 'CUSTOM_ERROR', error: 'Nobody is signed in' } }

/** The identity client throws only when it can't reach the provider, which callers know as any other lost connection. */
const unreachable = (reason: unknown): Refusal => ({ error: { status: 'FETCH_ERROR', error: String(reason) } })

/**
 * The road of every request. Of several that meet an expired token together one refreshes it, the others wait, and each
 * is repeated once; requests that start meanwhile wait as well, so none leaves with the token being replaced. They wait
 * for the new token only, never for each other's answers.
 */
export const baseQueryWithReauth: BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError> = async (
  request,
  api,
  options,
) => {
  const state = () => api.getState() as State
  await refreshing.waitForUnlock()
  if (!hasSession(state())) return nobodySignedIn
  const sentWith = state().auth.idToken
  const first = await send(request, api, options)
  const { auth } = state()
  if (first.error?.status !== 401 || !auth.accessToken) return first
  if (refreshing.isLocked() || auth.idToken !== sentWith) {
    await refreshing.waitForUnlock()
    return hasSession(state()) ? send(request, api, options) : first
  }
  const release = await refreshing.acquire()
  try {
    const tokens = auth.idToken ? await identity.tokens({ forceRefresh: true }) : null
    // The parent has signed out meanwhile, and perhaps somebody else has come.
    if (state().auth.idToken !== sentWith) return first
    if (!tokens) {
      endSession(api.dispatch, 'Token expired')
      return first
    }
    api.dispatch(setIdToken(tokens.idToken))
    api.dispatch(setAccessToken(tokens.accessToken))
    release()
    return await send(request, api, options)
  } catch (reason) {
    return unreachable(reason)
  } finally {
    release()
    api.dispatch(setIsBusy(false))
  }
}
