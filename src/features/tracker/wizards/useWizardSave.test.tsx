import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import * as navigation from '@/core/navigation'
import { babiesReducer, setActiveBabyId } from '@/core/session'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { CustomToast } from '@/ui'
import { foodWizard, initializeTrackerFoodLog, setTrackerSelectedFoods, trackerFoodLogReducer } from './foodLog'
import { useWizardSave } from './useWizardSave'

jest.mock('@/core/navigation', () => ({ openTracker: jest.fn() }))

const reducer = combineReducers({ babies: babiesReducer, trackerFoodLog: trackerFoodLogReducer })
const food = (id: string) => ({ id, title: id })

it('ends only the log that was saved, and brings it back when it was refused', async () => {
  const store = configureStore({ reducer })
  provideStore(store as unknown as AppStore)
  const begin = (baby: string, ...foods: string[]) => {
    store.dispatch(setActiveBabyId(baby))
    store.dispatch(initializeTrackerFoodLog('2026-05-04'))
    store.dispatch(setTrackerSelectedFoods(foods.map(food)))
  }
  const shown = () => {
    const { babies, trackerFoodLog } = store.getState()
    return [babies.activeBabyId, ...trackerFoodLog.selectedFoods.map(({ id }) => id)]
  }
  let answer = (_isStored: boolean) => {}
  const sent: string[] = []
  const open = jest.fn()
  const wizardPage = () =>
    renderHook(
      () =>
        useWizardSave(foodWizard, open, async ({ selectedFoods }, babyId, onStored) => {
          const ids = selectedFoods.map(({ id }) => id)
          sent.push([babyId, ...ids].join(' '))
          const isStored = await new Promise<boolean>((resolve) => {
            answer = resolve
          })
          if (isStored) onStored(ids)
          return isStored
        }),
      { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider> },
    )
  const answerWith = (isStored: boolean) => act(async () => answer(isStored))

  begin('mia', 'egg', 'pear')
  const first = wizardPage()
  act(() => void first.result.current.save())
  first.unmount()
  const again = wizardPage()
  expect(again.result.current.isSaving).toBe(true)
  act(() => void again.result.current.save())
  expect(sent).toEqual(['mia egg pear'])
  again.unmount()

  act(() => begin('leo', 'rice'))
  render(<CustomToast />)
  await answerWith(false)
  expect(shown()).toEqual(['leo', 'rice'])
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go back to it' })))
  expect(open).toHaveBeenCalled()
  expect(shown()).toEqual(['mia', 'egg', 'pear'])

  const back = wizardPage()
  act(() => void back.result.current.save())
  await answerWith(true)
  expect(sent).toEqual(['mia egg pear', 'mia egg pear'])
  expect(shown()).toEqual(['leo', 'rice'])
  expect(navigation.openTracker).not.toHaveBeenCalled()
})
