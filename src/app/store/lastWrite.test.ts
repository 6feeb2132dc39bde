import { babiesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import { notingWrites, takeLastWrite } from './lastWrite'

it('tells the next start what was on its way when the app ended, and when the last write ended otherwise', async () => {
  const starts: number[] = []
  // The app may end as soon as a request has left.
  const { store } = startFakeService(({ call }) => {
    starts.push(takeLastWrite())
    return { status: call.startsWith('PUT') ? 200 : 500 }
  }, notingWrites)
  const { updateBaby, deleteBaby, getBaby } = babiesApi.endpoints
  const before = Date.now()
  await store.dispatch(getBaby.initiate('mia'))
  await store.dispatch(updateBaby.initiate({ id: 'mia', name: 'Mia' }))
  await store.dispatch(deleteBaby.initiate('mia'))
  starts.push(takeLastWrite())
  const last = starts.pop()
  // The first finds no note: a full phone may have refused it.
  expect(starts.slice(0, 3)).toEqual([Infinity, Infinity, Infinity])
  expect(last).toBeGreaterThanOrEqual(before)
  expect(last).toBeLessThanOrEqual(Date.now())
})
