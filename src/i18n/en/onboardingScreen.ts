export const onboardingScreen = {
  createBaby: {
    title: 'Hello, {{name}}!\nLet’s create your profile',
    subtitle: 'Subtitle',
    cta: 'Cta',
    skipBabyCreation: 'Skip baby creation',
    tooltip: 'Tooltip',
  },
  questionSolids: {
    question: 'Has {{name}} started solids?',
    question2: 'Has {{name}} started finger foods?',
    answer_no: 'Not yet.',
    answer_yes: 'Yes!',
    cta: 'Next',
  },
  questionDietary: { question: 'Does {{name}} have any diet restrictions?', cta: 'Next' },
  questionsAllergens: { ctaOnboarding: 'Cta onboarding', ctaOther: 'Cta other' },
}
