/**
 * Labels the actions and states of a recipe in a guide: tried, skipped, added to a list or put off
 * until later. The keys say cooked where the visible text says tried, so search by key rather than
 * by wording.
 */
export const guide = {
  markAsCooked: 'Mark as tried',
  unmarkAsCooked: 'Unmark as tried',
  skipRecipe: 'Discard recipe',
  unskipRecipe: 'Unskip meal',
  addToList: 'Add to list',
  startSeries: 'Start Series',
  introduceLater: 'Introduce later',
  skipped: 'Skipped',
  done: 'Done',
  markRecipeAs: 'Mark meal as',
}
