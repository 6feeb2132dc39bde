/*
 * Drives the saving hook of the wizards against a real Redux store, with page changes mocked and
 * sending replaced by a promise that the test settles by hand. A test fills a log, presses save
 * through a rendered hook, changes something while the answer is pending, then answers and looks
 * at the store, at what was sent and at where the parent was taken. What is checked is mostly this
 * gap between the press and the answer.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { outboxReducer } from '@/common/logging/outbox/slice'
import * as navigation from '@/core/navigation'
import { babiesReducer, setActiveBabyId } from '@/core/session'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { CustomToast } from '@/ui'
import { beginOlderLog, olderTrackerLogReducer, olderWizard, setOlderItems } from '../older/olderLog'
import { type BegunLog, begun } from './begun'
import type { ChosenFoods } from './chosenFoods'
import { foodWizard, initializeTrackerFoodLog, setTrackerSelectedFoods, trackerFoodLogReducer } from './foodLog'
import { useWizardSave, type Wizard, type WizardToSave } from './useWizardSave'

// Only what moves between pages or asks which are open is replaced. The rest stays real, since
// `useWizardSave` builds its list of first pages from `Routes` as soon as it is imported.
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  isOpen: jest.fn(),
  navigate: jest.fn(),
  goBack: jest.fn(),
  openTracker: jest.fn(),
}))
const { isOpen, navigate, goBack, openTracker } = jest.mocked(navigation)

const food = (id: string) => ({ id, title: id })

/**
 * Gives each test a store of its own. `answer` is shared by the sends of one test and overwritten
 * by each, so `answerWith` settles the latest one only.
 */
function start() {
  const reducer = combineReducers({
    babies: babiesReducer,
    // No action changes who the user is.
    user: () => ({ id: 'parent' }),
    keptLogs: outboxReducer,
    trackerFoodLog: trackerFoodLogReducer,
    olderTrackerLog: olderTrackerLogReducer,
  })
  const store = configureStore({ reducer })
  // The hook reads the store directly as well as through React, so both ways must lead to the same
  // one; otherwise `now()` and `shown` would speak of different logs.
  provideStore(store as unknown as AppStore)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider>
  const sent: string[] = []
  let answer = (_isStored: boolean) => {}
  // Keeps the real wizard and replaces only what is sent of it: all the selected foods in a single
  // part.
  const sending = <Log extends BegunLog & ChosenFoods>(wizard: Wizard<Log>): WizardToSave<Log> => ({
    ...wizard,
    partsOf({ babyId, selectedFoods }) {
      const ids = selectedFoods.map(({ id }) => id)
      const send = () => {
        // Noted when the send starts, not when it is answered, so a second send would show even
        // while the first is pending.
        sent.push([babyId, ...ids].join(' '))
        return new Promise<boolean>((resolve) => {
          answer = resolve
        })
      }
      return [{ key: 'foods', ids, keep: () => {}, send }]
    },
  })
  // The awaited `act` lets the steps of `save` that follow the answer run before the test looks at
  // the store.
  return { store, sent, sending, wrapper, answerWith: (isStored: boolean) => act(async () => answer(isStored)) }
}

it('ends only the log that was saved, and brings it back when it was refused', async () => {
  const { store, sent, sending, wrapper, answerWith } = start()
  // The confirm page counts as open, so `comeBack` takes a log that isn't empty for one in
  // progress and keeps it as `waiting`.
  isOpen.mockImplementation((...pages) => pages.includes('trackerConfirmFoodsV3'))
  const begin = (baby: string, ...foods: string[]) => {
    store.dispatch(setActiveBabyId(baby))
    store.dispatch(initializeTrackerFoodLog(begun('2026-05-04', baby)))
    store.dispatch(setTrackerSelectedFoods(foods.map(food)))
  }
  const shown = () => {
    const { babyId, selectedFoods } = store.getState().trackerFoodLog
    return [babyId, ...selectedFoods.map(({ id }) => id)]
  }
  const wizardPage = () => renderHook(() => useWizardSave(sending(foodWizard)), { wrapper })

  begin('mia', 'egg', 'pear')
  const first = wizardPage()
  // The promise is dropped on purpose: it settles only after `answerWith`, so awaiting it here
  // would never end.
  act(() => void first.result.current.save())
  first.unmount()
  const again = wizardPage()
  expect(again.result.current.isSaving).toBe(true)
  // The log still has the same id, under which a save is running, so this press must send nothing
  // more.
  act(() => void again.result.current.save())
  expect(sent).toEqual(['mia egg pear'])
  again.unmount()

  // Leo's log now stands where Mia's was, so `isThere()` is false when the refusal arrives and his
  // foods must stay untouched.
  act(() => begin('leo', 'rice'))
  render(<CustomToast />)
  await answerWith(false)
  expect(shown()).toEqual(['leo', 'rice'])
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go back to it' })))
  expect(navigate).toHaveBeenCalledWith('trackerConfirmFoodsV3')
  // Mia's log is back as it was sent, with Leo's behind it in `waiting`.
  expect(shown()).toEqual(['mia', 'egg', 'pear'])

  const back = wizardPage()
  act(() => void back.result.current.save())
  await answerWith(true)
  expect(sent).toEqual(['mia egg pear', 'mia egg pear'])
  // Once Mia's log is stored and empty, the waiting one is put back. It is saved from the same
  // page, which is why the tracker must not open.
  expect(shown()).toEqual(['leo', 'rice'])
  expect(openTracker).not.toHaveBeenCalled()
})

it('goes on with the same day and baby for a parent who went back to the list while it was saved', async () => {
  const { store, sending, wrapper, answerWith } = start()
  store.dispatch(initializeTrackerFoodLog(begun('2026-05-04', 'mia')))
  store.dispatch(setTrackerSelectedFoods([food('egg')]))
  // Remembered to show later that a new log has begun, rather than the old one being emptied.
  const { id } = store.getState().trackerFoodLog
  const { result, unmount } = renderHook(() => useWizardSave(sending(foodWizard)), { wrapper })
  act(() => void result.current.save())
  unmount()
  await answerWith(true)
  const next = store.getState().trackerFoodLog
  // Nothing was waiting, so `begin` ran with the day of the saved log and the baby shown.
  expect(next).toMatchObject({ babyId: 'mia', calendarKey: '2026-05-04', ts: null, selectedFoods: [] })
  expect(next.id).not.toBe(id)
})

it('saves a log for the baby of the first try, and returns to one that was begun on other pages', async () => {
  const { store, sent, sending, wrapper, answerWith } = start()
  store.dispatch(setActiveBabyId('ada'))
  // Begun without a baby: `settled` fills in the active one at the first press, and `put` stores
  // it with the log.
  store.dispatch(beginOlderLog({ ...begun('2026-05-04', null), type: 'food' }))
  store.dispatch(setOlderItems([food('egg')]))
  const { result } = renderHook(() => useWizardSave(sending(olderWizard)), { wrapper })

  act(() => void result.current.save())
  // The log already carries Ada by now, so the second try must not pick up Ben.
  act(() => void store.dispatch(setActiveBabyId('ben')))
  await answerWith(false)
  // A first page other than this wizard's own is open below, so the save ends with `goBack`
  // instead of `openTracker`.
  isOpen.mockImplementation((...pages) => pages.includes('trackerSelectDateV3'))
  act(() => void result.current.save())
  await answerWith(true)
  expect(sent).toEqual(['ada egg', 'ada egg'])
  expect(goBack).toHaveBeenCalled()
  expect(openTracker).not.toHaveBeenCalled()
})
