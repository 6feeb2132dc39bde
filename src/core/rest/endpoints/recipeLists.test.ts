/*
 * Runs the list mutations of recipesApi against a fake service. One test answers with something
 * other than lists and expects an error; the other keeps one list in memory and changes it behind
 * the cache's back.
 */
import { startFakeService } from '../fakeService'
import { recipesApi } from './recipesApi'

const { getLists, editList, deleteList } = recipesApi.endpoints

it.each([null, {}])('touches no list when the service answers %j in place of the lists', async (body) => {
  jest.spyOn(console, 'error').mockImplementation()
  const { store } = startFakeService(() => ({ body }))
  expect(await store.dispatch(editList.initiate({ babyId: 'mia', listId: 'l1', remove: ['soup'] }))).toHaveProperty(
    'error',
  )
})

it('changes of a list only what this parent has changed, however quickly, and takes what is gone for done', async () => {
  const list = { title: 'Tea', recipes: ['soup'], isThere: true }
  const { store } = startFakeService(({ call, body }) => {
    if (call === 'GET /v2/recipes/mia/lists') {
      const stored = { babyId: { S: 'mia' }, listId: { S: 'l1' }, listTitle: { S: list.title } }
      return { body: list.isThere ? [{ ...stored, recipeIds: { SS: [...list.recipes] } }] : [] }
    }
    // From here on only writes arrive, and once the list is gone PUT and DELETE alike get a 404.
    if (!list.isThere) return { status: 404 }
    const { listTitle, recipeIds } = body as { listTitle: string; recipeIds: string[] }
    Object.assign(list, { title: listTitle, recipes: recipeIds })
    return {}
  })
  const ofList = { babyId: 'mia', listId: 'l1' }
  await store.dispatch(getLists.initiate('mia'))
  // The cache still holds "Tea" with soup alone, so an edit built from the cached copy would undo
  // this change.
  Object.assign(list, { title: 'Supper', recipes: ['soup', 'of the other parent'] })

  // Taken in turn, the recipes become soup, other, mash; then other, mash; then other, mash,
  // toast, as the second mash is already there.
  await Promise.all([
    store.dispatch(editList.initiate({ ...ofList, add: ['mash'] })),
    store.dispatch(editList.initiate({ ...ofList, remove: ['soup'] })),
    store.dispatch(editList.initiate({ ...ofList, add: ['toast', 'mash'] })),
  ])
  expect(list).toMatchObject({ title: 'Supper', recipes: ['of the other parent', 'mash', 'toast'] })
  await store.dispatch(editList.initiate({ ...ofList, add: ['soup'], at: 0 }))
  expect(list.recipes).toEqual(['soup', 'of the other parent', 'mash', 'toast'])

  // Removing from a missing list or deleting it has reached its goal, while adding has nowhere to
  // go.
  list.isThere = false
  expect(await store.dispatch(editList.initiate({ ...ofList, remove: ['mash'] }))).toHaveProperty('data')
  expect(await store.dispatch(deleteList.initiate(ofList))).toHaveProperty('data')
  expect(await store.dispatch(editList.initiate({ ...ofList, add: ['mash'] }))).toMatchObject({
    error: { status: 404 },
  })
})
