/*
 * Runs sendMealLog against a fake service whose status changes between the tries.
 */
import { recipesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { sendMealLog } from './sendMealLog'

it('sends nothing as long as the earlier logs aren’t known: one of them would pass for a meal whose answer got lost', async () => {
  let status = 200
  const { store } = startFakeService(() => ({ status, body: { recipes: [{ recipeId: 'soup', logs: [{ id: 'a' }] }] } }))
  provideStore(store as unknown as AppStore)
  // A good answer is cached first, so the refusal below proves that a cached list isn't enough.
  await store.dispatch(recipesApi.endpoints.getAllRecipeLogs.initiate('mia'))
  const send = jest.fn(async () => ({ data: ['leek'] }))

  status = 400
  expect(await sendMealLog('mia', 'soup', send)).toBeUndefined()
  expect(send).not.toHaveBeenCalled()
  // The refused try was not remembered, so this one asks anew.
  status = 200
  expect(await sendMealLog('mia', 'soup', send)).toEqual(['leek'])
  expect(send).toHaveBeenCalledWith(['a'])
})
