export const guide = {
  markAsCooked: 'Marcar como hecha',
  unmarkAsCooked: 'Unmark as tried',
  skipRecipe: 'Discard recipe',
  unskipRecipe: 'Unskip meal',
  startSeries: 'Start Series',
  introduceLater: 'Introduce later',
  skipped: 'Skipped',
  done: 'Done',
  markRecipeAs: 'Mark meal as',
}
