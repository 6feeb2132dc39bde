/**
 * Holds the short hints of the guided tour, grouped by the place they explain: the navigation
 * entries, the tracker, the foods list, a food's details and the meals. The next and done labels
 * are shared by the steps. The hints are complete sentences without placeholders, so they can be
 * shown as they are. Several describe a gesture or a control, such as tapping a day, and must
 * change along with that control.
 */
export const walkthrough = {
  next: 'Next',
  done: 'Done',
  navigation: {
    today: 'See what’s next for your baby today.',
    foods: 'Find out how to serve any food, at every age.',
    guides: 'Read guides and watch videos from our experts.',
    explore: 'Search all our foods, meals, guides, and articles in one place.',
    recipes: 'Find meal ideas and keep your favorites.',
    tracker: 'Keep track of the foods, reactions, and notes of each day.',
  },
  tracker: {
    button: 'Tap here to add foods or log notes for any day.',
    calendar: 'Need to make edits? Tap on the day to make changes on your log.',
    header: 'Filter your tracker here to see your favorites, allergens, reactions and try later list.',
  },
  foods: { search: 'Search for anything or explore our foods, meals, guides, and articles by category.' },
  food_details: {
    how: 'See how to serve this food for every age plus nutrition and safety info.',
    fav: 'Tap to favorite foods and log them in your Tracker.',
    log: 'Log food reactions and food favorites. View, edit, or add multiple foods in your Tracker.',
  },
  meals: {
    all: 'Search, sort, and filter meals by age, skill level, diet, allergens and more.',
    fav: 'Heart to save favorite meals or tap the list icon to organize them.',
    my: 'Your lists and favorites are saved here.',
  },
}
