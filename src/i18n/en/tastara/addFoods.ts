/**
 * Words the step in which foods are picked for a plan, from the goal at the top to the button that
 * leads to the meals. The goal has three descriptions: one names the skill and the number of
 * foods, one asks for a single allergen and takes no values, and one gives only the number. The
 * selection counter is split by number, so 1 uses the fixed oneFoodSelected and 4 turns
 * xFoodsSelected into "4 foods selected". notKnown covers a food whose safety could not be
 * determined yet, which must not be presented as either safe or unsafe.
 */
export const addFoods = {
  goal: {
    title: 'Goal',
    description: 'Foods to complete {{skillTitle}}: {{count}}',
    descriptionIntroducingAllergen: "Choose one allergen to introduce. We'll plan a short series of meals for it.",
    descriptionTastara: 'Foods to complete this first stage: {{count}}',
  },
  recommendedForYou: 'Recommended for You',
  similarOptions: 'Similar Choices',
  newAllergens: 'New Allergens',
  buildMyPlan: 'Review my meals',
  xFoodsSelected: '{{count}} foods selected',
  oneFoodSelected: '1 food selected',
  seeLess: 'See less',
  seeMore: 'See more',
  exploreMore: 'Explore more foods',
  exploreMoreAllergens: 'Explore more allergens',
  allergensNotLoaded: "We couldn't load the allergens for your baby.",
  notKnown: "We can't tell yet whether this food is safe for your baby. Please try again in a moment.",
  noResults: 'No foods to show yet',
  allergenRotation: {
    title: 'Keep serving common allergens?',
    description:
      'Once baby has been introduced to an allergen, regular exposure helps prevent an allergy later on. We can include it in your meals.',
    action1: 'Yes, include it',
    action2: 'Not this time',
  },
}
