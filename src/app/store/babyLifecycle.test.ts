/*
 * Runs the baby lifecycle middleware in a store against a fake service whose list of babies can
 * change behind the app's back. The tests set an active baby, let the service and the cache drift
 * apart, and check who is active afterwards. A list request can be held open, which makes the
 * order of answers part of a test.
 */
import { babiesApi, progressApi, stagesApi } from '@/core/rest'
import { type SentRequest, startFakeService } from '@/core/rest/fakeService'
import { setActiveBabyId } from '@/core/session'
import { babyLifecycleMiddleware } from './babyLifecycle'

/** An account whose babies come and go on another phone. */
function start(babies: string[]) {
  let hold: Promise<unknown> | undefined
  const answer = async ({ call }: SentRequest) => {
    // Copied before the wait, so a held list answers with the babies of the moment it was asked
    // for.
    const body = [...babies]
    if (call === 'GET /v2/babies') {
      await hold
      return { body }
    }
    if (call === 'POST /v3/babies') {
      babies.push('new')
      return { body: { id: 'new' } }
    }
    const [, id = ''] = /babies\/(\w+)/.exec(call) ?? []
    if (call.startsWith('DELETE')) return { body: babies.splice(babies.indexOf(id), 1) }
    // Progress is answered for unknown babies too. Other calls about one give the 404 that makes
    // the middleware ask for the list again.
    return babies.includes(id) || call.includes('/progress/') ? { body: { id } } : { status: 404 }
  }
  const started = startFakeService(answer, babyLifecycleMiddleware as never)
  const { dispatch, getState } = started.store
  const askForBabies = () => dispatch(babiesApi.endpoints.getBabies.initiate(undefined, { forceRefetch: true }))
  return {
    ...started,
    askForBabies,
    active: () => getState().babies.activeBabyId,
    holdList: () => {
      let release = () => {}
      hold = new Promise<void>((resolve) => (release = resolve))
      return release
    },
  }
}

/**
 * The middleware's own request for the list isn't awaited by the dispatch that caused it, so the
 * test gives it time to land.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20))

it('gives the place of a baby that was removed on another phone to another, and forgets what it knew of it', async () => {
  const babies = ['mia', 'leo']
  const { store, active, askForBabies } = start(babies)
  store.dispatch(setActiveBabyId('mia'))
  await askForBabies()
  for (const babyId of ['mia', 'leo']) {
    await store.dispatch(progressApi.endpoints.getProgress.initiate({ babyId }, { subscribe: false }))
  }
  expect(active()).toBe('mia')

  babies.shift()
  await store.dispatch(babiesApi.endpoints.getBaby.initiate('mia', { subscribe: false }))
  await settled()
  expect(active()).toBe('leo')
  expect(Object.keys(store.getState().api.queries)).toEqual(['getBabies(undefined)', 'getProgress({"babyId":"leo"})'])
})

it('keeps a new baby that a list asked for earlier doesn’t know', async () => {
  const { store, active, askForBabies, holdList } = start(['mia'])
  store.dispatch(setActiveBabyId('mia'))
  const release = holdList()
  const early = askForBabies()
  await settled()
  // Making "new" active clears the requests noted so far. The early list, which holds only "mia",
  // therefore isn't checked against the active baby.
  await store.dispatch(stagesApi.endpoints.createBabyV3.initiate({ name: 'Nora' }))
  release()
  expect((await early).data).toEqual(['mia'])
  expect(active()).toBe('new')
})

it('offers a deleted baby to nobody, even while the list can’t be asked for again', async () => {
  const { store, active, askForBabies, holdList } = start(['mia', 'leo', 'ada'])
  store.dispatch(setActiveBabyId('mia'))
  await askForBabies()
  // From here the list stays unanswered, so "leo" and the shortened list can only come from the
  // cache.
  const release = holdList()
  await store.dispatch(babiesApi.endpoints.deleteBaby.initiate('mia'))
  expect(active()).toBe('leo')
  expect(babiesApi.endpoints.getBabies.select()(store.getState()).data).toEqual(['leo', 'ada'])
  release()
})
