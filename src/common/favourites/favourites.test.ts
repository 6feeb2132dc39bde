/*
 * Checks two behaviours: that a refused write undoes its own optimistic change and no other, and
 * that the bookmarks middleware records its events before it passes an action on. The first test
 * loads three cached lists through a fake service, dispatches four writes at once and compares the
 * lists before and after the refusals. The second hands the middleware a hand-made action and
 * looks at the order of the calls.
 */
import { bookmarksApi, favouritesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import { bookmarksMiddleware } from '@/features/foods/bookmarksMiddleware'
import { record } from '@/platform/reporting/recorder'

const { getFavourites, getFavouritesFoods, createFavourite, deleteFavourite } = favouritesApi.endpoints
const { getBookmarksForBaby, createBookmark, deleteBookmark } = bookmarksApi.endpoints

/**
 * Keyed by method, path and query, just as the fake service names a call. The same foods come in
 * three shapes: `foodId`, `id` and bare strings.
 */
const answers: Record<string, unknown> = {
  'GET /v2/babies/mia/favourites': { foods: [{ foodId: 'egg' }, { foodId: 'pear' }] },
  'GET /v2/babies/mia/favourites?includeAlgoliaData=true': { foods: [{ id: 'egg' }, { id: 'pear' }] },
  'GET /babies/mia/bookmarks': ['egg', 'pear'],
}

/**
 * Reads are answered, all else gets a 500, so the lists load but each change fails.
 */
const refusing = () =>
  startFakeService(({ call }) => (call.startsWith('GET') ? { body: answers[call] } : { status: 500 }))

it('takes back each refused change by itself when several overlap', async () => {
  const { store } = refusing()
  // Reads the store anew at each call and brings all three shapes down to plain ids, so that one
  // expectation fits them.
  const lists = () => [
    getFavourites
      .select('mia')(store.getState())
      .data?.foods.map(({ foodId }) => foodId),
    getFavouritesFoods
      .select('mia')(store.getState())
      .data?.foods.map(({ id }) => id),
    getBookmarksForBaby.select('mia')(store.getState()).data,
  ]
  await store.dispatch(getFavourites.initiate('mia'))
  await store.dispatch(getFavouritesFoods.initiate('mia'))
  await store.dispatch(getBookmarksForBaby.initiate('mia'))

  // Fig is in none of the lists and egg in all, so each adding and each removal has something to
  // change.
  const [fig, egg] = ['fig', 'egg']
  const changes = [
    createFavourite.initiate({ babyId: 'mia', food: { id: fig } }),
    deleteFavourite.initiate({ babyId: 'mia', food: { id: egg } }),
    createBookmark.initiate({ babyId: 'mia', foodId: fig }),
    deleteBookmark.initiate({ babyId: 'mia', foodId: egg }),
  ].map((change) => store.dispatch(change as ReturnType<typeof createBookmark.initiate>))
  // Nothing was awaited since the dispatches, so this sees the optimistic state: egg gone and fig
  // appended.
  expect(lists()).toEqual(Array(3).fill(['pear', fig]))
  await Promise.all(changes)
  // The order counts, too: egg has to return to its place before pear.
  expect(lists()).toEqual(Array(3).fill([egg, 'pear']))
})

it('tells analytics of foods for later, before anything else learns that they are saved', async () => {
  // The expectation runs inside `next`, which is what proves that both records came before the
  // action was passed on.
  const next = jest.fn(() => expect(record).toHaveBeenCalledTimes(2))
  const saved = {
    type: 'api/executeMutation/fulfilled',
    meta: {
      requestStatus: 'fulfilled',
      requestId: '1',
      arg: { type: 'mutation', endpointName: 'createBookmark', originalArgs: { titleForAnalytics: 'Sweet Potato' } },
    },
  }
  bookmarksMiddleware({ dispatch: jest.fn(), getState: jest.fn() })(next)(saved)
  expect(next).toHaveBeenCalledWith(saved)
  expect(record).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'Try_Later', properties: { Type: 'add', Food_Name: 'sweet potato' } }),
  )
})
