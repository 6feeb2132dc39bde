import { waitFor } from '@testing-library/react-native'
import { recipesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { getCalendarKey } from '@/model/days'
import { sendMealLog } from './sendMealLog'

it('sends nothing as long as the earlier logs aren’t known: one of them would pass for a meal whose answer got lost', async () => {
  let status = 200
  const { store } = startFakeService(() => ({ status, body: { recipes: [{ recipeId: 'soup', logs: [{ id: 'a' }] }] } }))
  provideStore(store as unknown as AppStore)
  await store.dispatch(recipesApi.endpoints.getAllRecipeLogs.initiate('mia'))
  const send = jest.fn(async () => ({ data: ['leek'] }))

  status = 400
  expect(await sendMealLog('mia', 'soup', send)).toBeUndefined()
  expect(send).not.toHaveBeenCalled()
  status = 200
  expect(await sendMealLog('mia', 'soup', send)).toEqual(['leek'])
  expect(send).toHaveBeenCalledWith(['a'])
})

it('puts the meal on the day that the parent has, when the service has another one', async () => {
  const logs = [{ id: 'a', calendarKey: '2020-01-01', notes: '', reactions: [] as string[] }]
  const { store, sent } = startFakeService(() => ({ body: { recipes: [{ recipeId: 'stew', logs }] } }))
  provideStore(store as unknown as AppStore)
  await sendMealLog('mia', 'stew', async () => {
    logs.push({ id: 'b', calendarKey: '2020-01-02', notes: 'Loved it', reactions: ['Hives'] })
    return { data: ['leek'] }
  })
  const corrections = () => sent.filter(({ call }) => call.startsWith('PUT'))
  await waitFor(() => expect(corrections()).toHaveLength(1))
  const body = { logId: 'b', calendarKey: getCalendarKey(), notes: 'Loved it', reactions: ['Hives'] }
  expect(corrections()[0]).toMatchObject({ call: 'PUT /v3/recipes/mia/stew/log', body })
})
