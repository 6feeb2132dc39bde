/**
 * Explains to the user why a food picked outside the recommendations may not fit the plan. The
 * cases differ in outcome: a food outside the plan can still be offered but does not count toward
 * {{skillName}}, one without a meal or with a high risk has to be replaced, and one with a common
 * allergen leaves the choice to the parent. The allergen case has two sets of text, one for the
 * first stage, which advises waiting, and one for other foods, which says the allergen has not
 * been introduced yet. Both can share the same two action labels, add this food or choose another.
 */
export const addFoodsExploreMore = {
  warning: {
    title: 'These foods are not in the plan.',
    description: "You can still offer them, but they won't count toward {{skillName}}.",
  },
  searchBanner: {
    title: "Didn't find what you wanted?",
    description: 'Use the search bar to look up any food in our database.',
  },
  noMeals: 'No meals with this food yet',
  noMealsDescription:
    "We can't add this food to your plan because we don't have a meal for it. Please choose another one.",
  allergenTastara: 'Save this allergen for later?',
  allergenOtherFoods: 'This food contains a common allergen',
  allergenDescriptionTastara1:
    'In this first stage, baby learns to eat with simple foods. Common allergens come next, one at a time.',
  allergenDescriptionTastara2:
    "If you'd rather offer it now, start with a small amount and watch for symptoms. If baby has eczema or a food allergy, talk to your doctor first.",
  allergenDescriptionOther1:
    "Baby hasn't been introduced to this allergen yet. Start with a small amount and watch for symptoms. If baby has eczema or a food allergy, talk to your doctor first.",
  allergenDescriptionOther2: '',
  allergenAction1: 'Add this food',
  allergenAction2: 'Choose another food',
  highRisk: 'This food is high risk',
  highRiskDescription:
    "It isn't safe for babies who are learning to eat, so we leave it out of your plan. Please choose another one.",
  reportedAllergen: 'You marked this allergen as a possible allergy',
}
