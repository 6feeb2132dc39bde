/**
 * Supplies the English wording for the progress area: the summary counters, the achievements and
 * path sections, and the lists of foods, meals and allergens tried. Singular and plural counter
 * labels sit under separate keys, so whoever shows a number has to pick the right one: 1 takes
 * foodTriedLabel, 4 takes foodsTriedLabel. The path section has a different button text for a
 * completed, a started and an untouched stage. Of the two removal sheets, the allergen one also
 * carries a reaction question and its own accept label. Foods the user typed in share one card, so
 * its warning speaks of deleting all their logs.
 */
export const progress = {
  title: 'My Progress',
  myProgressSection: {
    title: 'My Summary',
    foodsTriedLabel: 'Foods Tried',
    foodTriedLabel: 'Food Tried',
    mealsPreparedLabel: 'Meals Tried',
    mealPreparedLabel: 'Meal Cooked',
    badgesUnlockedLabel: 'Badges Unlocked',
    badgeUnlockedLabel: 'Badge Unlocked',
    allergensIntroducedLabel: 'Allergens Introduced',
    allergenIntroducedLabel: 'Allergen Introduced',
  },
  myAchievementsSection: {
    title: 'My Milestones',
    viewAllLabel: 'View all',
    emptyStateText: "You haven't earned any badges yet - why not start now and begin your journey?",
  },
  myPathSection: {
    title: 'My Progress',
    description:
      'Start with Tastara, then Introduce Allergens. From there, choose a 1.0 skill to focus on with your baby. You can move onto 2.0 skills when you feel your baby is ready.',
    completedLabel: 'completed',
    completedStageCta: 'Go to Path',
    inProgressStageCta: 'Keep Going',
    notStartedStageCta: 'Start Now',
    confirmBackToHomeBottomSheet: { ctaLabel1: "Don't show this message again" },
  },
  foodsTriedScreen: {
    title: 'Foods Tried',
    emptyStateText: 'No foods tried yet',
    deleteOwnFoods: 'This card stands for every food you typed in yourself. Removing it deletes all their logs.',
    deleteNonAllergenFoodBottomSheet: {
      title: 'Want to remove this food?',
      description:
        "This food was added when you logged the food or a meal that included the food. You can remove the food from your list if your baby didn't try it.",
      cancelCta: 'Go back',
    },
    deleteAllergenFoodBottomSheet: {
      title: 'Would you like to remove this food?',
      description:
        "This food is a common allergen, and it was added when you logged the food or a meal that included the food. You can remove the food from your list if you didn't introduce it.",
      acceptCta: 'Remove food',
      cancelCta: 'Cancel',
      hadReaction: 'Did baby have a reaction?',
    },
  },
  mealsCookedScreen: { title: 'Meals Tried', emptyStateText: 'No meals tried yet' },
  allergensIntroducedScreen: { emptyStateText: 'No allergens introduced yet' },
}
