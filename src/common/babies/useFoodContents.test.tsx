/*
 * Checks that lookers at the same food share one request, and that its repetition ends with the
 * last of them.
 */
import { act, renderHook } from '@testing-library/react-native'
import { startTestStore } from '@/app/store/startTestStore'
import { retryNow } from '@/core/rest'
import { setTokens } from '@/core/session'
import { useFoodContents } from './useFoodContents'

const store = startTestStore()

it('asks a refused page again only as long as somebody looks at its food', async () => {
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
  const service = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}, { status: 503 }))
  const look = () => renderHook(() => useFoodContents()({ id: 'egg', title: 'Egg' }))
  const again = () => act(async () => retryNow())
  // Both look at the same id, so the two hooks cause one call between them.
  const [first, second] = [look(), look()]
  await act(async () => {})
  first.unmount()
  await again()
  // One call at first and one repeated for the second looker, who is still there.
  expect(service).toHaveBeenCalledTimes(2)
  second.unmount()
  await again()
  // Nobody is left, so the retry adds no third call.
  expect(service).toHaveBeenCalledTimes(2)
})
