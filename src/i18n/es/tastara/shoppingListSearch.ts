/*
 * Spanish text for finding foods or meals to add to the shopping list, or typing in a new food by
 * name.
 */
import type { shoppingListSearch as english } from '../../en/tastara/shoppingListSearch'

/**
 * The customFood placeholder and button share the same wording, so a change to one usually belongs
 * in the other.
 */
export const shoppingListSearch: typeof english = {
  title: 'Añadir alimentos',
  searchPlaceholder: 'Buscar alimento o comida',
  recommendedForYou: 'Recomendaciones para ti',
  customFood: {
    placeholder: 'Escribe el nombre del nuevo alimento',
    buttonText: 'Escribe el nombre del nuevo alimento',
  },
}
