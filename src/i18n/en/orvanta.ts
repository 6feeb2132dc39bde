/**
 * Collects the English text for a path of meals: discarding a meal, finishing or skipping a
 * chapter, and starting, delaying, stopping or resuming an allergen. Several sentences are cut
 * into pieces so that a middle part can be styled or linked; they must be joined in order, as in
 * description1Start, mildReaction, description1End. Those three have no spaces at the joints, so
 * the layout adds them, whereas descriptionEnd under tryAgainAllergenDisclaimer brings its own
 * leading space. {{days}} takes a bare number: 3 gives "3-day series" in introduceNewAllergen and
 * "3 day series" in allergenIntroduccion. The stop and resume texts carry medical advice, so
 * rewording them changes what parents are told to do.
 */
export const orvanta = {
  noRecipesLeftToCompelte: 'No recipes left to complete the chapter.',
  loading: 'Loading...',
  discard: {
    title: 'There are lots of reasons for food refusal.',
    subtitle:
      'Babies often need to meet a food many times before they enjoy it. Are you sure you want to discard this meal?',
    dontAskAgain: "Don't ask me again",
    discardCta: 'Yes, discard meal',
    keepCta: 'No, keep meal',
  },
  foods: 'foods',
  recentMeals: { title: 'Most recent meals', empty: 'No meals yet. The ones you mark as tried will show up here.' },
  suggestedFoods: 'Food of the Day',
  chapterCompleted: 'COMPLETED',
  introductoryContent: {
    title: 'Essential Reading',
    subtitle: "Let's set you and your baby up for success",
    check: 'I confirm I read and I understand this article',
    cta: 'I read this article',
  },
  carouselInstructions: { next: 'Next meal', previous: 'Previous meal', open: 'Open meal' },
  success: {
    title: 'Congratulations!',
    subtitle: 'You and your baby have completed this path.',
    nextChapter: { title: 'Up next', cta: 'Go to next path' },
    stayChapterCta: 'Stay on this path',
    stats: { newFoodsTried: 'New foods tried', recipesDone: 'Meals cooked' },
  },
  skipFirstChapter: {
    babyAlreadyEating: {
      title: 'Let’s get ready to start',
      subtitle: 'First a quick question…',
      text: 'Your baby has already started solids. Would you like to skip the basics and go straight to the next path?',
    },
    oldMealPlan: {
      title: 'Welcome to the New Orvanta Experience!',
      subtitle: '',
      text: 'Orvanta guides your baby from the first bite through the common allergens, one meal at a time. Would you like to skip the basics of the first path?',
    },
    skipCta: 'Skip to next path',
    noSkipCta: 'Stay on the first path',
  },
  reportAllergenDisclaimer: {
    title: 'Stop offering this food',
    description1Start: 'If your baby is having a',
    mildReaction: 'mild reaction,',
    description1End: 'stop offering this food and contact your medical provider.',
    description2Start:
      'Call emergency services immediately and request an ambulance with autoinjectable epinephrine if your baby is having multiple mild symptoms or a',
    severeReaction: 'severe allergic reaction.',
    description2End: '',
    cta: 'Stop this allergen series',
    infoBox: {
      title: 'Allergens 101',
      descriptionStart: 'Everything you need to know about',
      descriptionLink: 'introducing allergens',
      descriptionEnd: 'to baby',
      cta: 'Did baby have a reaction?',
    },
  },
  tryAgainAllergenDisclaimer: {
    title: 'Are you sure you want to resume?',
    descriptionStart:
      'If your medical provider has confirmed that your baby can have this food again, and you no longer need',
    substitutesLink: 'allergen substitutes,',
    descriptionEnd: ' you can resume the introduction here.',
    checkBoxText: 'My medical provider has confirmed that it’s safe to offer this allergen again.',
    ctaStart: 'Resume introduction',
  },
  introducedCompleted: {
    title: 'Congratulations!\nYou’ve successfully introduced {{allergen}}.',
    subtitle:
      'Keep offering it regularly to maintain exposure. You’ll find more meals with this allergen on your path.',
    cta: 'Continue',
  },
  introBottomSheet: { markAsDone: 'Mark as done', skip: 'Skip' },
  introduceLater: {
    title: 'Are you sure you want to delay this introduction?',
    description:
      'Introducing common allergens early, and offering them often, can lower the risk of food allergies. If your baby is feeling well, there’s usually no need to wait.',
    readMore: 'Read more about allergen introduction',
  },
  introduceNewAllergen: {
    title: 'It’s time to introduce a new allergen',
    description: 'Introduce this allergen with this {{days}}-day series, then unlock more meals to maintain exposure.',
    inThisSerie: 'In this Series:',
    day: 'Day',
    days: 'days',
    ctaStart: 'Start Series',
    ctaDecline: 'Introduce later',
  },
  allergenIntroduccion: {
    title: 'Currently introducing:',
    description: 'Start small, start early. Completion will unlock more meals to maintain exposure.',
    daysSeries: '{{days}} day series',
  },
}
