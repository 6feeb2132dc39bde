/**
 * Supplies the texts for asking which allergens a baby has had, whether there was a reaction, and
 * which were eaten often enough to count as tolerated. The step 2 question is cut into lead, link
 * and suffix so that the middle can be tapped; the pieces carry no spaces at the cuts, so the
 * layout has to add the one before the link. Both sheets have separate wording for one allergen
 * and for several. The three times in step 3 and in its "none" option must stay the same number.
 */
export const skillAllergensScreen = {
  stepTitles: {
    step1: 'Which common allergens has {{babyName}} already tried?',
    step2: 'Are you concerned that your child is',
    step2LinkText: 'allergic',
    step2Suffix: '?',
    step3: 'Which of these has {{babyName}} tried at least three times recently?',
  },
  step2Description: { text: 'Learn the symptoms of a', linkText: 'severe allergic reaction' },
  options: { noReactions: 'No, no reactions so far', didntTryThreeTimes: 'None of them three times yet' },
  continue: 'Continue',
  notSaved: "We couldn't save this. Please try again.",
  bottomSheetAllergen: {
    title: 'Pause and talk to your doctor',
    description: "We'll leave this allergen out of your plan until your doctor says it's safe to try again.",
    cta: 'Mark as possible allergy',
    cancel: "Don't mark as allergic",
    descriptionMultiple: "We'll leave these allergens out of your plan until your doctor says it's safe to try again.",
    ctaMultiple: 'Remove {{foods}} from my plan',
  },
  bottomSheetTolerance: {
    title: 'Great news!',
    descriptionSingle:
      'It looks like {{babyName}} is tolerating this allergen. Keep serving it regularly to maintain exposure.',
    descriptionMultiple:
      'It looks like {{babyName}} is tolerating these allergens. Keep serving them regularly to maintain exposure.',
    warningText:
      'If {{babyName}} ever has a reaction, stop offering the food and talk to your doctor. For severe symptoms, call emergency services right away.',
    cta: 'Mark as tolerated',
    cancel: 'Go back',
    baby: 'baby',
  },
}
