/**
 * Groups the English onboarding text by step, so that each step reads its own question, answers
 * and button label. The placeholder {{name}} changes its meaning between steps: in the createBaby
 * title it greets the person using the app, while in the questions it stands for the baby. Filling
 * both from the same value would therefore address the wrong person. The allergen step has two
 * button labels, Next for moving on within onboarding and Done for use elsewhere.
 */
export const onboardingScreen = {
  createBaby: {
    title: 'Hello, {{name}}!\nLet’s create your profile',
    subtitle: 'A few details help us suggest the right foods for your baby.',
    cta: 'Create Baby Profile',
    skipBabyCreation: 'Skip for now',
    tooltip: 'You can add your baby any time from your profile.',
  },
  questionSolids: {
    question: 'Has {{name}} started solids?',
    question2: 'Has {{name}} started finger foods?',
    answer_no: 'Not yet.',
    answer_yes: 'Yes!',
    cta: 'Next',
  },
  questionDietary: { question: 'Does {{name}} have any diet restrictions?', cta: 'Next' },
  questionsAllergens: { ctaOnboarding: 'Next', ctaOther: 'Done' },
}
