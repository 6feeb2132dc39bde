import { allergiesOf, answerFor } from '.'

const reactions = { allergic: allergiesOf(['egg']), suspected: allergiesOf(['peanut']) }

/** What a meal contains, and the answer when all is certain and when it isn't. */
it.each([
  [['Egg'], 'allergic', 'allergic'],
  [['peanut'], 'suspected', 'suspected'],
  [['peanut', 'egg', 'dairy'], 'allergic', 'allergic'],
  [['dairy'], 'fine', 'notKnown'],
  [[], 'fine', 'notKnown'],
  [undefined, 'notKnown', 'notKnown'],
])('what is known to be bad in %j stays bad', (allergens, certain, uncertain) => {
  expect(answerFor(allergens, reactions, true)).toBe(certain)
  expect(answerFor(allergens, reactions, false)).toBe(uncertain)
})
