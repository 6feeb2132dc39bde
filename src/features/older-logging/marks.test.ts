/*
 * Checks which requests `writeMarks` sends for given answers and given list contents. Each case
 * runs against a fake service whose store is provided before the call, since `writeMarks` takes
 * its dispatch from the shared store when it runs.
 */
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { writeMarks } from './marks'

const egg = { id: 'egg', title: 'Egg' }
const [add, remove, keep] = [
  'POST /v2/babies/mia/favourites',
  'DELETE /v2/babies/mia/favourites',
  'POST /babies/mia/bookmarks',
]

// Columns are the case name, what the parent told, what the lists held and the expected calls.
// Order counts in the last one: the favourite is written before the bookmark.
it.each([
  ['nothing that the parent left alone', {}, { isFavourite: true, isForLater: true }, []],
  [
    'nothing that is so already',
    { isFavourite: true, isForLater: false },
    { isFavourite: true, isForLater: false },
    [],
  ],
  ['both marks', { isFavourite: false, isForLater: true }, { isFavourite: true, isForLater: false }, [remove, keep]],
  ['a mark whose list never came', { isFavourite: true }, { isFavourite: false, isForLater: false }, [add]],
])('writes %s', async (_, told, stored, sent) => {
  const service = startFakeService(() => ({}))
  provideStore(service.store as unknown as AppStore)
  await writeMarks('mia', egg, told, stored)
  expect(service.calls()).toEqual(sent)
})
