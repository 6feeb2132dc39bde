/**
 * Labels the state of each allergen and words the two confirmations for offering one again. The
 * reintroduce block is for an allergen with a reported reaction or a declared allergy and asks for
 * confirmation that a doctor was consulted; the tryAgain block is for one that was introduced
 * without a reaction. The two matching status keys show the same label, "Try again", so the
 * visible text cannot tell them apart and code has to compare keys. descriptionDeclared needs both
 * {{allergen}} and {{babyName}}: Egg and Mia give "Egg stands in Mia's profile as an allergy".
 */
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
    decide: 'Decide',
  },
  notRetried: 'Error retrying allergen',
  reintroduce: {
    title: 'Ready to reintroduce this allergen?',
    description:
      'Because you reported a reaction, talk to your doctor before offering this allergen again. They can tell you when and how to do it safely.',
    descriptionDeclared:
      "{{allergen}} stands in {{babyName}}'s profile as an allergy. Talk to your doctor before offering it. They can tell you when and how to do it safely.",
    checkboxText: "I've talked to our doctor and we're ready to try again.",
    cta: 'Reintroduce this allergen',
    cancel: 'Cancel',
    toast: 'You can introduce {{allergen}} again!',
  },
  tryAgain: {
    title: 'Introduce {{allergen}} again?',
    description:
      "You've introduced {{babyName}} to {{allergen}} without a reaction. To keep up exposure, serve it regularly or repeat the series. ",
    getMealsIdeasLink: 'Get meal ideas',
    cta: 'Repeat the series',
    cancel: 'Cancel',
    toast: '{{allergen}} removed as possible allergen!',
  },
}
