/*
 * Mounts three tiles over one shared list of favourites and checks that they cost one request and
 * few redraws. The tiles need no provider, because the shared part reads the store handed to
 * `provideStore`, which therefore has to come first. The same tiles then go through a new
 * favourite, another baby, an emptied cache and their own removal.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setActiveBabyId } from '@/core/session'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { apiSlice } from '../apiSlice'
import { recipesApi } from '../endpoints/recipesApi'
import { startFakeService } from '../fakeService'
import { sharedByTiles, useShared } from './sharedByTiles'

const { getRecipeFavourites, createRecipeFavourite } = recipesApi.endpoints

it('asks once for all tiles, draws only those that change, and follows the active baby', async () => {
  const { store, calls } = startFakeService(({ call }) => ({
    body: call.startsWith('GET') ? [{ S: call.includes('mia') ? 'soup' : 'mash' }] : {},
  }))
  provideStore(store as unknown as AppStore)
  store.dispatch(setActiveBabyId('mia'))
  const hearts = sharedByTiles(
    { getRecipeFavourites: (babyId) => getRecipeFavourites.initiate(babyId) },
    (state, babyId) => getRecipeFavourites.select(babyId)(state).data,
  )
  const drawn: string[] = []
  const tiles = ['soup', 'mash', 'stew'].map((id) =>
    renderHook(() => {
      drawn.push(id)
      // Each tile takes a boolean out of the list, and an unchanged boolean doesn't draw it again.
      return useShared(hearts, (ids) => ids?.includes(id) ?? false)
    }),
  )
  const marked = () => tiles.map(({ result }) => result.current)
  const settle = (change?: object) =>
    act(async () => {
      if (change) store.dispatch(change as never)
      // Leaves time for the requests, which `follow` sends only in a microtask after the store has
      // changed.
      await new Promise((done) => setTimeout(done, 20))
    })

  await settle()
  expect(marked()).toEqual([true, false, false])
  expect(calls()).toEqual(['GET /v2/recipes/mia/favourites'])

  drawn.length = 0
  await settle(createRecipeFavourite.initiate({ babyId: 'mia', recipeId: 'stew' }))
  expect(new Set(drawn)).toEqual(new Set(['stew']))

  await settle(setActiveBabyId('leo'))
  expect(marked()).toEqual([false, true, false])

  // As after a change of language.
  await settle(apiSlice.util.resetApiState())
  // The reset removes the entry's key from the cache; `follow` notices that and asks again for the
  // same baby.
  expect(marked()).toEqual([false, true, false])

  for (const { unmount } of tiles) unmount()
  const { getSubscriptionCount } = store.dispatch(apiSlice.util.getMiddlewareState()) as never as {
    getSubscriptionCount: (key: string) => number
  }
  // When the last tile leaves, `follow` switches to no baby, which gives up the subscription for
  // Leo.
  expect(getSubscriptionCount('getRecipeFavourites("leo")')).toBe(0)
})
