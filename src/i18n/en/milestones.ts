/**
 * Words the progress counters and the congratulation pop-ups for foods, allergens and food types.
 * Each pop-up subject has a single and a plural text: the single one says "first" and takes only
 * {{name}}, while the plural one also needs {{count}}. With the name Mia and a count of 5, the
 * plural food text begins "Mia has tried 5 foods"; a count of 1 belongs to the single text, since
 * the plural would read "1 foods". The counter labels hold no number, so the figure is shown next
 * to them.
 */
export const milestones = {
  allergens: 'Allergens',
  foods: 'Foods',
  foodType: 'Food Type',
  allergenTried: 'Allergen Tried',
  allergensTried: 'Allergens Tried',
  foodTried: 'Food Tried',
  foodsTried: 'Foods Tried',
  foodTypeTried: 'Food Type Tried',
  foodTypesTried: 'Food Types Tried',
  modalTitle: 'Keep it up',
  modalFoodDescriptionSingle:
    '{{name}} has tried their first food. Why stop there? Be sure to explore the database for more.',
  modalFoodDescriptionPlural:
    '{{name}} has tried {{count}} foods. Why stop there? Be sure to explore the database for more.',
  modalAllergenDescriptionSingle: '{{name}} has tried their first allergen. Offer the next taste within 24 hours.',
  modalAlleregenDescriptionPlural: '{{name}} has tried {{count}} allergens. Offer the next taste within 24 hours.',
  modalTypeDescriptionSingle:
    '{{name}} has tried their first food type. Why stop there? Be sure to explore the database for more.',
  modalTypeDescriptionPlural:
    '{{name}} has tried {{count}} food types. Why stop there? Be sure to explore the database for more.',
}
