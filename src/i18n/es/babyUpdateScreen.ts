export const babyUpdateScreen = {
  removeProfileTitle: 'Do You Want To Remove This Profile?',
  questionDietary: { title: 'Dietary' },
  questionsAllergens: { title: 'Allergens' },
}
