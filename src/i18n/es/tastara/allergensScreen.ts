export const allergensScreen = {
  title: 'Allergens',
  status: {
    notStarted: 'Not started',
    inProgress: 'In progress',
    reintroduce: 'Try again',
    tryAgain: 'Try again',
    possibleAllergy: 'Reaction',
    noReaction: 'No reaction',
    allergic: 'Allergic',
  },
  reintroduce: {
    title: 'Ready to reintroduce this allergen?',
    description: 'Description',
    checkboxText: 'Checkbox text',
    cta: 'Cta',
    cancel: 'Cancel',
    toast: 'You can introduce {{allergen}} again!',
  },
  tryAgain: {
    title: 'Title',
    description: 'Description',
    getMealsIdeasLink: 'Get meals ideas link',
    cta: 'Cta',
    cancel: 'Cancel',
    toast: '{{allergen}} removed as possible allergen!',
  },
}
