/*
 * Spanish text for choosing an amount and a unit before foods or meal ingredients go onto the
 * shopping list.
 */
import type { shoppingListQuantities as english } from '../../en/tastara/shoppingListQuantities'

/**
 * {{plural}} appears twice in each success message because noun and participle must agree: a count
 * of 2 with "s" gives "2 alimentos añadidos". Filling in just one of them would break the
 * agreement. Cup and piece have separate plural keys; metric symbols such as "kg" do not change
 * with the amount.
 */
export const shoppingListQuantities: typeof english = {
  title: 'Añadir alimento',
  addFoods: 'Añadir alimentos',
  quantity: 'Cantidad',
  unit: 'Unidad',
  save: 'Guardar',
  errorMessage: 'No pudimos añadir los alimentos a la lista de compras. Inténtalo de nuevo.',
  successMessage: '{{count}} alimento{{plural}} añadido{{plural}} a la lista de compras',
  successMealsMessage: '{{count}} ingrediente{{plural}} añadido{{plural}} a la lista de compras',
  units: {
    cup: 'taza',
    cups: 'tazas',
    piece: 'pieza',
    pieces: 'piezas',
    tbsp: 'cucharada',
    tsp: 'cucharadita',
    oz: 'onza',
    lb: 'libra',
    g: 'g',
    kg: 'kg',
    ml: 'ml',
    l: 'l',
    unit: 'unidad',
  },
}
