/**
 * Words the flow that follows a reported reaction. The sheet's sentence is built around the
 * allergen names, with "and" joining them: "we can remove " + "egg" + " and " + "soy" + " from
 * your plan". The {{allergens}} messages take the names as one finished piece.
 */
export const recipesDisplayAllergenSeriesActions = {
  babyHadAReaction: 'Baby had a reaction?',
  aboutReaction: 'Allergy Symptoms',
  bottomsheet: {
    title: 'Stop offering it and talk to your doctor',
    description1Start: 'For now, we can remove ',
    description1End:
      ' from your plan while you talk to your doctor and you can use your tracker to record notes to share with them.',
    cancel: 'Cancel',
    and: ' and ',
  },
  anyNut: 'It could have been any of these nuts. Your doctor can help you find out which one it was.',
  reported: 'Marked as a possible allergy: {{allergens}}',
  newReaction: 'New reaction to: {{allergens}}',
  notReported: "We couldn't save the reaction. Please try again.",
  judgeFirst: 'Nothing was removed. Please say first whether the reaction may be an allergy.',
}
