/*
 * Drives the question sheets as a parent would, through a rendered `OpenSheets` and a store that
 * all the tests share. `logsHold` sets what is unjudged, `ask` opens a sheet through `untilJudged`
 * and returns the mock that receives its answer, and `questions` counts the sheets that stand
 * open. The report is mocked, so a test decides whether it is saved.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { startTestStore } from '@/app/store/startTestStore'
import { logPut, logsRemoved } from '@/common/logging/outbox/slice'
import { reportAllergens } from '@/common/path/reportAllergens'
import type { OpenReaction } from '@/model/allergens'
import { OpenSheets } from '@/ui'
import { askAboutReactions, untilJudged } from './askAboutReactions'
import { reactionsSorted } from './slice'

jest.mock('@/common/path/reportAllergens', () => ({ reportAllergens: jest.fn() }))
jest.mock('@/common/path/AllergenPictures', () => ({ AllergenPictures: () => null }))
jest.useFakeTimers()

const store = startTestStore()

const egg = { name: 'log-1 a1', allergens: ['egg'] }
const peanut = { name: 'log-2 b2', allergens: ['peanut'] }

const settle = () => act(async () => jest.advanceTimersByTimeAsync(1500))
const press = async (name: RegExp) => {
  fireEvent.press(screen.getByText(name))
  await settle()
}
/** What the logs hold by now that nobody has judged. */
const logsHold = async (...open: OpenReaction[]) => {
  // The fake clock moves on with each `settle`, so a later call carries a later `asOf` and
  // replaces what an earlier test left in the store.
  const asOf = Date.now()
  act(() => void store.dispatch(reactionsSorted({ babyId: 'mia', open, asOf, allergiesAsOf: asOf })))
  await settle()
}
const ask = async (...reactions: OpenReaction[]) => {
  const end = jest.fn()
  act(() => void untilJudged('mia', reactions).then(end))
  // First its code loads.
  await settle()
  await settle()
  return end
}
const questions = () => screen.queryAllByText(/^Mark as/)

beforeEach(async () => {
  render(
    <Provider store={store}>
      <OpenSheets />
    </Provider>,
  )
  await logsHold(egg, peanut)
})

it('answers each time it is asked, also after a report that was refused', async () => {
  jest.mocked(reportAllergens).mockResolvedValue(false)
  const first = await ask(egg)
  await press(/^Mark as/)
  fireEvent.press(screen.getByTestId('backdrop'))
  await settle()
  expect(first).toHaveBeenCalledWith(false)

  jest.mocked(reportAllergens).mockResolvedValue(true)
  // This has the same sheet name as the first, so the closed sheet must be renewed, or the answer
  // would go to `first`.
  const second = await ask(egg)
  await press(/^Mark as/)
  expect(second).toHaveBeenCalledWith(true)
})

it('asks only about what is left, in one sheet, and closes by itself', async () => {
  act(() => askAboutReactions('mia', [egg, peanut]))
  // Egg moves to the new sheet and leaves peanut alone in the older one: two questions, each
  // allergen once.
  const end = await ask(egg)
  expect(questions()).toHaveLength(2)
  expect(screen.getAllByText('Peanut')).toHaveLength(1)
  expect(screen.getAllByText('Egg')).toHaveLength(1)

  await logsHold(peanut)
  expect(end).toHaveBeenCalledWith(true)
  expect(questions()).toHaveLength(1)
  // Taking peanut over leaves the older sheet nothing to ask, so it closes and the count stays at
  // one.
  const next = await ask(peanut)
  expect(questions()).toHaveLength(1)
  fireEvent.press(screen.getByTestId('backdrop'))
  await settle()
  expect(next).toHaveBeenCalledWith(false)
  expect(questions()).toHaveLength(0)
})

it('goes on asking when the other parent adds to the log', async () => {
  const end = await ask(egg)
  // Only the part after the last space differs, so both names belong to `log-1` and the open sheet
  // goes on with the new one.
  await logsHold({ ...egg, name: 'log-1 c3' })
  expect(questions()).toHaveLength(1)
  await press(/^Don't mark/)
  expect(end).toHaveBeenCalledWith(true)
  expect(store.getState().openReactions.byBaby.mia).toMatchObject({ open: [], answers: ['log-1 c3 25fp'] })
})

it('asks also about what waits on the device, as long as it does', async () => {
  const kept = { id: 'kept', owner: null, title: 'Egg', write: 'createLog', args: { babyId: 'mia' } }
  act(() => void store.dispatch(logPut(kept as never)))
  // The open list doesn't hold this reaction. Its name starts with `kept` and a space, the id of a
  // log on the device, and that alone keeps it unjudged.
  const end = await ask({ name: 'kept 0 food-egg a1', allergens: ['egg'] })
  expect(questions()).toHaveLength(1)
  act(() => void store.dispatch(logsRemoved(['kept'])))
  await settle()
  expect(end).toHaveBeenCalledWith(true)
})

it('loses no answer that is being saved when the logs are gone', async () => {
  let answer = (_isSaved: boolean) => {}
  jest.mocked(reportAllergens).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  await ask(egg)
  await press(/^Mark as/)
  // The list is empty now, but the sheet holds on to what is being reported, which is why the
  // second press can still send egg.
  await logsHold()
  answer(false)
  await settle()
  expect(screen.getByText(/^We couldn't save the reaction/)).toBeTruthy()
  jest.mocked(reportAllergens).mockResolvedValue(true)
  await press(/^Mark as/)
  expect(reportAllergens).toHaveBeenLastCalledWith('mia', ['egg'])
  expect(questions()).toHaveLength(0)
})
