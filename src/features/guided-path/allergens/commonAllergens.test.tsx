/*
 * Runs the sort form against the app's real reducer and follows the stored order through choosing,
 * applying and resetting.
 */
import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { getSortOptions } from '@/model/sorting'
import { setSortOptions } from './commonAllergens'
import { SortFormCommonAllergens } from './SortFormCommonAllergens'

it('keeps the chosen order of the common allergens until it is reset', () => {
  const store = configureStore({ reducer: rootReducer })
  // Reads the store anew at each call, so each expectation sees the latest order.
  const order = () => store.getState().commonAllergens.activeSort.key
  // The form takes its choices from the store, so they must be there before it renders.
  store.dispatch(setSortOptions(getSortOptions()))
  render(
    <Provider store={store}>
      <SortFormCommonAllergens />
    </Provider>,
  )
  const choose = (label: string) => fireEvent.press(screen.getByLabelText(label))
  choose('Alphabetical (Z-A)')
  // A choice alone changes nothing in the store until "Apply" is pressed.
  expect(order()).toBeUndefined()
  fireEvent.press(screen.getByText('Apply'))
  expect(order()).toBe('za')
  choose('None')
  fireEvent.press(screen.getByText('Apply'))
  expect(order()).toBeUndefined()
  choose('Most Popular')
  fireEvent.press(screen.getByText('Apply'))
  // The reset takes effect without another "Apply".
  fireEvent.press(screen.getByText('Reset all filters'))
  expect(order()).toBeUndefined()
})
