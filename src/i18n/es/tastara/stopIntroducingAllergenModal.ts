export const stopIntroducingAllergenModal = {
  title: 'Title',
  description: 'Description',
  action1: 'Action1',
  action2: 'Action2',
}
