/**
 * Supplies the English text for the home view of foods and meals: progress, removal confirmations,
 * banners and short result messages. The removal sheets differ in what is lost: dropping an
 * ordinary food also drops every meal containing it, while dropping an allergen food ends its
 * whole series, so the sheets are not interchangeable. Placeholders appear in three forms,
 * {{allergen}}, {allergenMealTitle} and [[name]], and the code filling a text must match the form
 * used in it. Singular and plural are separate keys: a count of 1 fits
 * introduceToGetStartedSingular, giving "1 food to go!", and 3 fits the plural, giving "3 foods to
 * go!".
 */
export const homeScreen = {
  homeHeaderTitle: 'Tastara',
  foodsCounterLabel: 'foods',
  foodCounterLabel: 'food',
  emptyFoodsTabText: 'No foods to show yet',
  emptyMealsTabText: 'No meals to show yet',
  viewAll: 'View all',
  forYou: 'For You',
  myMeals: 'My Next Meals',
  myFoods: 'My Next Foods',
  progressSlider: {
    meals: 'meals',
    food: 'food',
    foods: 'foods',
    toFinishText: 'to finish',
    finishedText: "You've finished",
    bottomSheetCta: 'Add more foods',
    allergenText: 'Introduce {{allergenName}}',
    introduceToGetStartedSingular: '{{count}} food to go! You got this.',
    introduceToGetStartedPlural: '{{count}} foods to go! You got this.',
    completeMealToIntroduce: 'Complete {{count}} meal to introduce {{allergen}}.',
    completeMealsToIntroduce: 'Complete {{count}} meals to introduce {{allergen}}.',
  },
  deleteMealBottomSheet: {
    title: 'Are you sure?',
    description:
      'This meal is part of our guided meal plan to first 100 foods. You can remove the meal and choose a similar choice to proceed with the plan.',
    acceptCta: 'Remove from my meals for now',
    cancelCta: 'Cancel',
    successMessage: 'Meal was removed successfully',
  },
  deleteMealPlanMealBottomSheet: {
    title: 'Are you sure?',
    description: 'You can always add it back in later.',
    acceptCta: 'Remove from my meals',
    cancelCta: 'Cancel',
    dontShowAgain: "Don't show this message again",
  },
  deleteNonAllergenFoodBottomSheet: {
    title: 'Would you like to remove this food?',
    description:
      'Heads up! If you remove this food, all meals containing it will be taken off of your My Meals list and deleted from your Meal Plan if you have one.',
    acceptCta: 'Remove food',
    cancelCta: 'Cancel',
  },
  deleteAllergenFoodBottomSheet: {
    title: 'Would you like to stop introducing {{allergen}}?',
    description:
      'By removing this meal, you are opting out of our guide to introduce this allergen. If {{babyName}} has not experienced an allergic reaction to this food, we encourage you to introduce {{allergen}} soon.',
    acceptCta: 'Remove {{allergen}} from my meals',
    markAsAllergicCta: 'Baby had an allergic reaction?',
  },
  deleteAllergenFoodFromMyFoodsBottomSheet: {
    title: 'Would you like to stop introducing these allergen?',
    description: 'By removing this food you will be removing the whole allergen series. You can introduce this later!',
    acceptCta: 'Remove and Introduce later',
    markAsAllergicCta: 'Did baby have a reaction?',
    dontShowAgain: "Don't show this message again",
    successMessage: 'Allergen food was removed successfully',
  },
  mealPlanBanner: {
    title: "This Week's Meal Plan",
    description: 'Choose days to introduce foods this week.',
    ctaLabel: 'Create my plan',
  },
  noFoodsBanner: {
    title: "Ready for What's Next?",
    description: "Choose the foods [[name]] will try next, and we'll turn them into meals.",
    ctaLabel: 'Choose your foods',
    imageAlt: 'Picture of baby eating',
  },
  freeUserBanner: { imageAlt: 'Picture of baby eating' },
  allergensSlider: {
    title: 'Allergens Introduced',
    allergens: {
      dairy: 'Dairy',
      egg: 'Egg',
      fish: 'Fish',
      peanut: 'Peanut',
      sesame: 'Sesame',
      shellfish: 'Shellfish',
      soy: 'Soy',
      almond: 'Almond',
      cashew: 'Cashew',
      walnut: 'Walnut',
      pecan: 'Pecan',
      hazelnut: 'Hazelnut',
      wheat: 'Wheat',
      pistachio: 'Pistachio',
    },
  },
  allergenIntroduction: 'Allergen Introduction',
  alertBanners: {
    reaction: {
      title: 'Reaction to: {{allergens}}',
      description: 'Stop offering it for now and talk to your doctor. Could it be an allergy?',
      cta: 'Decide how to go on',
    },
    selectNewAllergen: {
      title: 'Select new allergen',
      description: "It's time to introduce another common allergen. Choose the one you'd like to offer next.",
      cta: 'Add an allergen',
    },
    oneMoreToGo: {
      title: 'One More to Go!',
      description:
        'Offer {allergenMealTitle} within the next 24 hours to keep up exposure and finish introducing the allergen.',
    },
    firstStepDone: {
      title: 'First Step Done!',
      description:
        'Offer {allergenMealTitle} within 24 hours to keep up exposure. Baby goes to daycare? Tell all caregivers to watch for symptoms.',
      cta: 'Allergic Symptoms',
    },
    introducingAllergens: {
      title: 'Introducing Allergens',
      description: 'Offer the first meal on a day when baby feels well and you have time to watch for symptoms.',
    },
    almostThere: {
      title: 'Almost There!',
      descriptionSingular:
        'Complete {skillTitle} by introducing {totalFoods} more food. Choose one of the foods we recommend or a similar choice.',
      descriptionPlural:
        'Complete {skillTitle} by introducing {totalFoods} more foods. Choose one of the foods we recommend or a similar choice.',
      cta: 'Select more foods',
    },
  },
  myFoodsAndMealsScreen: {
    pageTitle: { myFoods: 'My Next Foods', myMeals: 'My Next Meals' },
    tabs: { foods: 'Foods', meals: 'Meals' },
    foodTypeDefault: 'Food',
    toastMessages: {
      errorRemovingFood: "We couldn't remove this food. Please try again.",
      errorDeletingMeal: 'Error deleting meal',
      errorDiscardingAllergenFood: 'Error discarding allergen food',
      errorDiscardingAllergenMeal: 'Error discarding allergen meal',
      allergenReportedSuccessfully: 'Allergen reported successfully',
      allergenMealDiscardedSuccessfully: 'Allergen meal discarded successfully',
    },
  },
}
