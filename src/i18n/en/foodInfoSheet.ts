/**
 * English texts that explain the marks on a food: each label ends in a colon and has its
 * explanation under the same key with `Desc` added.
 */
export const foodInfoSheet = {
  ageSuggestion: 'Age:',
  ageSuggestionDesc: 'When this food can be introduced to baby. Refer to Introduction and How to Serve for details.',
  ironRich: 'Iron-Rich:',
  ironRichDesc:
    "Whether a food is a good source of iron. While iron-rich foods are important, keep in mind that offering a variety of foods is key for a child's overall health and well-being.",
  commonAllergen: 'Common Allergen:',
  commonAllergenDesc: 'As recognized by the United Nations FAO and WHO or globally prevalent in infants and toddlers.',
}
