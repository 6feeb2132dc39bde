/*
 * Checks which marks a food card shows and which of them are spelled out, then how a meal card
 * handles presses while loading. The helper `marks` folds both facts about a mark into one string,
 * so each row of the table reads as props and expected result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AeroFoodCard } from './AeroFoodCard'
import { AeroMealCard } from './AeroMealCard'

/** The marks that show, those with their word written out in capitals. */
const marks = () =>
  screen.queryAllByRole('image').map(({ props }) => {
    const label: string = props['aria-label'] ?? props.accessibilityLabel
    // An icon without its word has the label but no such text on screen. `queryByText` throws on
    // several matches, so no title may equal a label.
    return screen.queryByText(label) ? label.toUpperCase() : label
  })

const all = { isTried: true, isAllergen: true, isHighRisk: true }

it.each([
  [{ isTried: true }, ['TRIED']],
  [{ isTried: true, isAllergen: true }, ['Tried', 'Allergen']],
  [{ isTried: true, isAllergen: true, expandBadges: true }, ['TRIED', 'Allergen']],
  [{ isAllergen: true }, ['ALLERGEN']],
  [{ isAllergen: true, onDeletePress: () => {} }, ['Allergen']],
  [{ isAllergen: true, reaction: 'babyAllergic' as const }, ['ALLERGIC']],
  [{ isHighRisk: true, reaction: 'babyAllergic' as const }, ['High Risk', 'Allergic']],
  [all, ['Tried', 'Allergen', 'High Risk']],
])('marks a food with %j by %j', (props, expected) => {
  // The props come after `reaction`, so a row can replace the undefined. Width stays at its
  // default of 100, too narrow for a word beside a button.
  render(<AeroFoodCard title="Egg" reaction={undefined} {...props} />)
  expect(marks()).toEqual(expected)
})

it('ignores presses on a meal, but not on its own button, while its selection is saved', () => {
  const onPress = jest.fn()
  const select = jest.fn()
  render(
    <AeroMealCard
      title="Soup"
      reaction={undefined}
      selectionMode
      selectionModeLoading
      selectionButtonOnPress={select}
      onPress={onPress}
    />,
  )
  fireEvent.press(screen.getByText('Soup'))
  // The query itself demands the busy state, so the test also fails if the checkbox stops
  // announcing it.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select Soup', busy: true }))
  expect(onPress).not.toHaveBeenCalled()
  expect(select).toHaveBeenCalled()
})
