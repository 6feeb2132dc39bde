import type { PickedFood } from '../foods'
import type { Maybe } from '../records/maybe'

/** What a parent has picked for the shopping list, on its way there. */
export type ShoppingListSelectedItem = PickedFood & {
  /** As typed: "1 1/2". */
  quantity?: string
  unit?: string
  /** Those that it bore when it was picked. */
  marks?: readonly string[]
} & ({ type: 'food' } | { type: 'recipe'; allergens?: Maybe<readonly string[]> })
