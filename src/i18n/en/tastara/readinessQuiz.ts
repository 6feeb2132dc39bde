/**
 * Provides the wording for the stage before solids: intro sheet, article list, suggestion form,
 * and the readiness quiz with its summary. Two marker styles occur, {{babyName}} in the general
 * texts and [[baby]] in the quiz questions, so a replacement written for one leaves the other on
 * screen. Some sentences are split around a name and keep their spaces at the cut: "when " + "Mia"
 * + " is ready for solids" joins cleanly. Question and answer keys are identifiers rather than
 * display text; sitting_ability alone has a third answer, sort_of, so code that handles answers
 * can't assume a plain yes or no.
 */
export const readinessQuiz = {
  title: 'Get Ready',
  getReadyIntroBottomSheet: {
    title: "Let's Get Ready",
    descriptionBefore: 'While you wait, explore our articles and activities. That way, when ',
    descriptionAfter: " is ready for solids, you'll be ready too",
    ctaLabel: 'Get started',
    imageAlt: 'Picture of baby getting ready for solids',
  },
  banner: {
    goal: 'Goal',
    description:
      'Check out our articles to help you and {{babyName}} get ready to start solids. At any time, you can take the quiz again to know when it is safe to offer your first food.',
    quizLink: 'Quiz: Is baby ready?',
  },
  learnMore: {
    title: 'Start Here',
    viewAll: 'View all',
    searchPlaceholder: 'Search articles',
    noResults:
      "Sorry, we couldn't find what you were looking for. Feel free to submit a request below and share your suggestion with us!",
  },
  myArticles: { title: 'My Articles' },
  articles: {
    suggestionTitle: 'Add suggestion',
    placeholder: 'Enter a food, dish or resource you would like to see added.',
    submitButton: 'Send Suggestion',
    suggestionToastTitle: 'Article request sent!',
    suggestionToastMessage:
      'Thanks for requesting this activity! We will review it and see if we can add it to our activities in the app.',
  },
  quizCTA: {
    title: 'Quiz: Is Baby Ready?',
    subtitle: 'Know when it is safe to get started.',
    buttonText: 'Take quiz',
    questionTitle: 'Is Your Baby Ready to Start Solids?',
  },
  loading: { preparingResults: "Preparing {{babyName}}'s results" },
  summary: {
    title: 'Readiness Quiz',
    summaryTitleStart: "{{babyName}}'s ",
    summaryTitleEnd: 'summary',
    description: 'You can edit your latest answers or start fresh and take the quiz again.',
    questions: {
      head_and_neck_control: {
        question: 'Can [[baby]] hold their head upright and steady when sitting?',
        answers: { yes: 'Yes', no: 'No' },
      },
      sitting_ability: {
        question: 'Is [[baby]] able to sit upright on their own?',
        answers: { yes: 'Yes', sort_of: 'Sort of. Baby can sit with a little support.', no: 'No' },
      },
      reaching_and_grabbing: {
        question: 'While sitting on their own or with some support, can [[baby]] bring a toy to their mouth?',
        answers: { yes: 'Yes', no: 'No' },
      },
      interest_in_food: { question: 'Does [[baby]] seem interested in food?', answers: { yes: 'Yes', no: 'No' } },
    },
    tellMeIfReadyButton: 'Tell me if baby is ready',
    takeQuizAgainButton: 'Take the quiz again',
    updateAnswerButton: 'Update answer',
  },
}
