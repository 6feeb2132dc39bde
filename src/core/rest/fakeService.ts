import { combineReducers, configureStore, type Middleware } from '@reduxjs/toolkit'
import { authReducer, babiesReducer, setTokens, userReducer } from '@/core/session'
import { settingsReducer } from '@/core/store/settings/slice'
import { uiReducer } from '@/core/store/uiSlice'
import { apiSlice } from './apiSlice'
import { restMiddleware } from './middleware'

export type SentRequest = { call: string; headers: Headers; body: unknown }
type Answer = {
  status?: number
  body?: unknown
  /** In place of a body in JSON. */
  text?: string
}

let stop = () => {}
// Cached answers hold timers, which would keep the finished run alive.
afterEach(() => stop())

/** For tests: a signed-in parent's store, and a service in place of the network that answers as the test says. */
export function startFakeService(
  answer: (request: SentRequest) => Answer | Promise<Answer>,
  ...middleware: Middleware[]
) {
  const sent: SentRequest[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request
    const { pathname, search } = new URL(request.url)
    const text = await request.text()
    const received = {
      call: `${request.method} ${pathname}${search}`,
      headers: request.headers,
      body: text && JSON.parse(text),
    }
    sent.push(received)
    const { status = 200, body = {}, text: said = JSON.stringify(body) } = await answer(received)
    return new Response(said || null, { status, headers: { 'content-type': 'application/json' } })
  })
  const store = configureStore({
    reducer: combineReducers({
      auth: authReducer,
      babies: babiesReducer,
      persistedSettings: settingsReducer,
      ui: uiReducer,
      user: userReducer,
      [apiSlice.reducerPath]: apiSlice.reducer,
    }),
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(...restMiddleware, ...middleware),
    // Batches wait for a drawn frame, which a finished test no longer has.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  })
  store.dispatch(setTokens({ idToken: 'first', accessToken: 'access', refreshToken: 'refresh' }))
  stop = () => store.dispatch(apiSlice.util.resetApiState())
  return { store, sent, calls: () => sent.map(({ call }) => call) }
}
