/*
 * Spanish actions and states for guided meals. Marking and discarding each have an opposite, and
 * the states are feminine to agree with "receta" and "comida".
 */
import type { guide as english } from '../en/guide'

export const guide: typeof english = {
  markAsCooked: 'Marcar como hecha',
  unmarkAsCooked: 'Desmarcar como hecha',
  skipRecipe: 'Descartar receta',
  unskipRecipe: 'Recuperar comida',
  // In English to everybody.
  addToList: 'Add to list',
  startSeries: 'Empezar la serie',
  introduceLater: 'Introducir más adelante',
  skipped: 'Descartada',
  done: 'Hecha',
  markRecipeAs: 'Marcar comida como',
}
