export const skillAllergensScreen = {
  stepTitles: {
    step1: 'Step1',
    step2: 'Are you concerned that your child is',
    step2LinkText: 'allergic',
    step2Suffix: '?',
    step3: 'Step3',
  },
  step2Description: { text: 'Learn the symptoms of a', linkText: 'severe allergic reaction' },
  options: { noReactions: 'No reactions', didntTryThreeTimes: 'Didnt try three times' },
  continue: 'Continue',
  bottomSheetAllergen: {
    title: 'Title',
    description: 'Description',
    cta: 'Mark as possible allergy',
    cancel: "Don't mark as allergic",
    descriptionMultiple: 'Description multiple',
    ctaMultiple: 'Remove {{foods}} from my plan',
  },
  bottomSheetTolerance: {
    title: 'Title',
    descriptionSingle: 'Description single',
    descriptionMultiple: 'Description multiple',
    warningText: 'Warning text',
    cta: 'Cta',
    cancel: 'Cancel',
    baby: 'bebé',
  },
}
