/*
 * Checks that chipsOf makes one chip for each choice in the order of the keys, and that each chip
 * holds the filters that remain without it.
 */
import type { FoodSearchFilters } from '@/content'
import { chipsOf } from './chips'

it('shows each choice, and leaves all others and the sort in force', () => {
  const filters: FoodSearchFilters = {
    age: 'all',
    food_type: ['fruit', 'grains'],
    ex_allergens: ['peanut'],
    tried: 'false',
    ironRich: true,
    orderKey: 'az',
  }
  // No chip comes from age, which is 'all', nor from poopFriendly, which isn't set.
  const chips = chipsOf(filters, ['age', 'food_type', 'ex_allergens', 'tried', 'ironRich', 'poopFriendly'])
  expect(chips.map(({ label }) => label)).toEqual(['Fruit', 'Grains', 'Excluding: Peanut', 'Not Tried', 'Iron Rich'])
  expect(chips[0]?.left).toEqual({ ...filters, food_type: ['grains'] })
  const { ex_allergens: _, ...others } = filters
  expect(chips[2]?.left).toEqual(others)
})
