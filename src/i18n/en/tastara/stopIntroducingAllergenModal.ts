/**
 * Asks for confirmation before switching allergens, and offers a reaction question as second
 * choice.
 */
export const stopIntroducingAllergenModal = {
  title: 'Stop introducing this allergen?',
  description: "It's best to introduce one allergen at a time. If you switch now, you can come back to this one later.",
  action1: 'Switch to the new allergen',
  action2: 'Did baby have a reaction?',
}
