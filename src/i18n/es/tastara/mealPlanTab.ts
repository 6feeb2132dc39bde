export const mealPlanTab = {
  title: 'Meal Plan',
  infoBottomSheet: {
    title: 'Manage Your Meal Plan',
    text1: 'This is where you can plan your meals for the week!',
    text2:
      'To add a meal, just tap the + next to any day of the week. To remove one, tap the X on the recipe. If you have more than one meal on a single day, you can scroll to the left see them all.',
    text3: 'To plan ahead, use the arrows at the top of the screen to move between different weeks.',
  },
}
