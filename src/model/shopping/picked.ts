import type { PickedFood } from '../foods'

/** What a parent has picked for the shopping list, on its way there. */
export type ShoppingListSelectedItem = PickedFood & {
  type: 'food' | 'recipe'
  /** Of a recipe: what it contains. */
  allergens?: readonly string[] | null
  /** As typed: "1 1/2". */
  quantity?: string
  unit?: string
}
