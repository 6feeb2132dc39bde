import type { guide as english } from '../en/guide'

export const guide: Omit<typeof english, 'addToList'> = {
  markAsCooked: 'Marcar como hecha',
  unmarkAsCooked: 'Desmarcar como hecha',
  skipRecipe: 'Descartar receta',
  unskipRecipe: 'Recuperar comida',
  startSeries: 'Empezar la serie',
  introduceLater: 'Introducir más adelante',
  skipped: 'Descartada',
  done: 'Hecha',
  markRecipeAs: 'Marcar comida como',
}
