/*
 * Spanish texts for choosing which planned meals go onto the shopping list.
 */
import type { confirmMealsForShoppingList as english } from '../../en/tastara/confirmMealsForShoppingList'

/**
 * The button counts meals but the success message counts foods, so the two numbers can differ.
 */
export const confirmMealsForShoppingList: typeof english = {
  title: 'Lista de compras',
  heading: 'Confirma las comidas',
  description: 'Selecciona las comidas que quieres añadir a tu lista de compras.',
  addToShoppingList: 'Añadir comidas a la lista ({{count}})',
  addToShoppingListSuccess: 'Alimentos añadidos a tu lista de compras: {{count}}',
}
