/*
 * Pins how offered foods become a choice and how a tap on one is answered. `settleChoice` takes a
 * choice, the offer and what is known of the baby's allergies; it fills what the parent left open
 * and drops what may harm. `tapOnFood` and `tapOnAllergen` answer with a single word. The
 * constants below are shared by the tables, so a case varies them by spreading and must not change
 * them in place.
 */
import { allergenFree, allergiesOf } from '../allergens'
import { freeOfAllBut } from '../allergens/freeOfAllBut'
import { type AllergenKnowledge, type Choice, type OfferedFood, settleChoice, tapOnAllergen, tapOnFood } from '.'

/**
 * The title doubles as the id, which lets `currentFoodIds` name foods by title. `groups` are the
 * allergens that the food contains; with none given it is free of them all.
 */
const food = (title: string, groups: string[] = [], more: Partial<OfferedFood> = {}): OfferedFood => ({
  sys: { id: title },
  title,
  attributes: { allergenFree: freeOfAllBut(...groups) },
  ...more,
})

const [pear, yogurt, trailMix, bread] = [
  food('Pear'),
  food('Yogurt', ['dairy']),
  food('Mixed nuts', ['nut']),
  food('Peanut bread', ['gluten', 'peanut']),
]
const peanut = food('Peanut butter', ['peanut'], { serieId: 'peanut' })
const almond = food('Almond butter', ['nut'], { serieId: 'tree nut - almond' })
const egg = food('Egg', ['egg'], { serieId: 'egg' })

/** Series bear the name of their allergen here. */
const knowing = (reactsTo: string[] = [], ...done: string[]): AllergenKnowledge => ({
  allergies: allergiesOf(reactsTo),
  suspects: allergiesOf([]),
  progress: Object.fromEntries(done.map((id) => [id, 'done'])),
  allergenOfSerie: (id) => id,
  isCertain: true,
})

/** After a reaction of which the parent hasn't said anything yet. */
const suspecting = (...suspects: string[]): AllergenKnowledge => ({
  ...knowing([], 'wheat', 'peanut'),
  suspects: allergiesOf(suspects),
})

/**
 * The two flags tell lists that nobody has decided on from lists that the parent emptied: with the
 * same empty lists, this choice gets foods, and "a parent who wants nothing" gets none.
 */
const nothing: Choice<OfferedFood> = {
  selectedFoods: [],
  selectedAllergenFoods: [],
  displayedAllergenFood: null,
  rotatingAllergensSeriesId: [],
  areFoodsDecided: false,
  isAllergenDecided: false,
}
const offer = {
  recommended: [pear, bread],
  similar: [yogurt],
  newAllergenFoods: [peanut, almond],
  ofRunningSerie: undefined,
  currentFoodIds: [] as string[],
}
/**
 * "Fig" is on no list of the offer, so of the current foods only the yogurt is found again, though
 * it is merely a similar one.
 */
const underWay = { ...offer, ofRunningSerie: egg, currentFoodIds: ['Yogurt', 'Fig'] }
/**
 * "Surprise" has no allergen data at all: it is left out once the baby has an allergy, here to
 * egg, and stays without one.
 */
const unlisted = {
  ...offer,
  recommended: [pear, food('Surprise', [], { attributes: undefined })],
  newAllergenFoods: [],
}
const parents: Choice<OfferedFood> = {
  selectedFoods: [yogurt, bread],
  selectedAllergenFoods: [peanut],
  displayedAllergenFood: peanut,
  rotatingAllergensSeriesId: ['egg', 'peanut'],
  areFoodsDecided: true,
  isAllergenDecided: true,
}

/** The foods, the food whose series begins, the one on show, what is kept in rotation. */
it.each([
  ['a new skill', nothing, offer, [], 'Pear, Peanut bread', 'Peanut butter', 'Peanut butter', ''],
  [
    'a new skill without recommendations',
    nothing,
    { ...offer, recommended: [] },
    [],
    '',
    'Peanut butter',
    'Peanut butter',
    '',
  ],
  [
    'a new skill with a running series',
    nothing,
    { ...offer, ofRunningSerie: egg },
    [],
    'Pear, Peanut bread',
    'Egg',
    'Egg',
    '',
  ],
  ['a known allergy', nothing, offer, ['peanut'], 'Pear', 'Almond butter', 'Almond butter', ''],
  ['a known allergy, with a food of which nobody knows what is in it', nothing, unlisted, ['egg'], 'Pear', '', '', ''],
  ['no allergy, with the same food', nothing, unlisted, [], 'Pear, Surprise', '', '', ''],
  ['an allergy to all on offer', nothing, offer, ['nut', 'peanut'], 'Pear', '', '', ''],
  ['a skill under way', nothing, underWay, [], 'Yogurt', 'Egg', 'Egg', ''],
  [
    'a skill under way without a series',
    nothing,
    { ...underWay, ofRunningSerie: undefined },
    [],
    'Yogurt',
    '',
    'Peanut butter',
    '',
  ],
  ['a running series with a reaction', nothing, underWay, ['egg'], 'Yogurt', '', 'Peanut butter', ''],
  ['a parent who chose', parents, offer, [], 'Yogurt, Peanut bread', 'Peanut butter', 'Peanut butter', 'egg, peanut'],
  ['a reaction after the choice', parents, offer, ['peanut'], 'Yogurt', '', 'Almond butter', 'egg'],
  [
    'a parent who wants nothing',
    { ...parents, selectedFoods: [], selectedAllergenFoods: [] },
    underWay,
    [],
    '',
    '',
    'Peanut butter',
    'egg, peanut',
  ],
])('chooses for %s', (_, choice, offered, reactsTo, foods, allergen, shown, rotating) => {
  const knowledge = knowing(reactsTo)
  // For "a reaction after the choice" the peanut bread and the peanut butter go and "egg" alone
  // stays in rotation. Almond butter is put on show but not selected, because the parent had
  // already decided on the allergen.
  const settled = settleChoice(choice, offered, knowledge)
  const titles = (chosen: readonly OfferedFood[]) => chosen.map(({ title }) => title).join(', ')
  expect([
    titles(settled.selectedFoods),
    titles(settled.selectedAllergenFoods),
    settled.displayedAllergenFood?.title ?? '',
    settled.rotatingAllergensSeriesId.join(', '),
  ]).toEqual([foods, allergen, shown, rotating])
  // Settling a settled choice gives back the same object, not an equal one, so comparing
  // references is enough to see that nothing changed.
  expect(settleChoice(settled, offered, knowledge)).toBe(settled)
})

it('chooses nothing for the parent before the latest reactions are known, but keeps nothing harmful either', () => {
  const remembered = { ...knowing(['peanut']), isCertain: false }
  expect(settleChoice(nothing, offer, remembered)).toBe(nothing)
  // Removing needs no certainty: the remembered peanut allergy takes out the bread and leaves the
  // yogurt.
  expect(settleChoice(parents, offer, remembered).selectedFoods).toEqual([yogurt])
})

it('takes what may have caused a reaction out of the choice', () => {
  const { selectedFoods, displayedAllergenFood, rotatingAllergensSeriesId } = settleChoice(
    parents,
    offer,
    suspecting('peanut'),
  )
  // A mere suspicion works like an allergy here, even though `suspecting` marks the peanut series
  // as done.
  expect([selectedFoods, displayedAllergenFood?.title, rotatingAllergensSeriesId]).toEqual([
    [yogurt],
    'Almond butter',
    ['egg'],
  ])
})

/**
 * A given `free` replaces the list made from `groups`, even when it is empty, as an empty array is
 * truthy. `searched([])` is thus free of every group, while `searched([], [])` is known to be free
 * of none.
 */
const searched = (groups: string[], free?: string[]) =>
  food('Found', groups, { isFromSkill: false, ...(free && { attributes: { allergenFree: allergenFree(free) } }) })
const ofUnknownContent = searched([], [])

// Several cases fix which answer wins: "highRisk" comes before an allergy, and an allergy before
// "noMeals". A remembered allergy refuses a food even when uncertain, but a finished series allows
// one only when the knowledge is certain. With almond done "Mixed nuts" can be added and "Cashew
// cream" still asks, though the two differ in title alone.
it.each<[string, OfferedFood, Partial<Parameters<typeof tapOnFood>[1]>]>([
  ['add', pear, {}],
  ['remove', yogurt, { isChosen: true, knowledge: knowing(['dairy']) }],
  ['ask', yogurt, {}],
  ['add', yogurt, { knowledge: knowing([], 'dairy') }],
  ['ask', bread, { knowledge: knowing([], 'wheat') }],
  ['add', bread, { knowledge: knowing([], 'wheat', 'peanut') }],
  ['ask', food('Cashew cream', ['nut']), { knowledge: knowing([], 'tree nut - almond') }],
  ['add', trailMix, { knowledge: knowing([], 'tree nut - almond') }],
  ['allergic', bread, { knowledge: knowing(['peanut'], 'wheat', 'peanut') }],
  ['allergic', trailMix, { knowledge: knowing(['nut']) }],
  ['suspect', bread, { knowledge: suspecting('peanut') }],
  ['notKnown', yogurt, { knowledge: undefined }],
  ['add', pear, { knowledge: undefined }],
  ['notKnown', yogurt, { knowledge: { ...knowing([], 'dairy'), isCertain: false } }],
  ['allergic', yogurt, { knowledge: { ...knowing(['dairy']), isCertain: false } }],
  ['highRisk', searched(['nut']), { danger: 'highRisk', knowledge: knowing(['nut']) }],
  ['notKnown', searched([]), { danger: 'notKnown' }],
  ['noMeals', searched(['egg']), { hasMeals: false }],
  ['allergic', searched(['egg']), { hasMeals: false, knowledge: knowing(['egg']) }],
  ['ask', ofUnknownContent, {}],
  ['allergic', ofUnknownContent, { knowledge: knowing(['soy']) }],
])('a tap answers "%s" for %j with %j', (answer, tapped, given) => {
  // The spread comes last, so `knowledge: undefined` in a case replaces the default instead of
  // falling back to it.
  expect(tapOnFood(tapped, { isChosen: false, knowledge: knowing(), ...given })).toBe(answer)
})

// A chosen food can be removed without any knowledge, but not chosen. "Powder" contains no group,
// so its allergy and its suspicion are found through `serieId` alone. An allergy to "nut" doesn't
// touch peanut butter, whose group is "peanut".
it.each<[string, OfferedFood, Partial<Parameters<typeof tapOnAllergen>[1]>]>([
  ['choose', peanut, {}],
  ['stop', peanut, { isReplacing: true }],
  ['remove', peanut, { isChosen: true, knowledge: undefined }],
  ['notKnown', peanut, { knowledge: undefined }],
  ['notKnown', peanut, { knowledge: { ...knowing(), isCertain: false } }],
  ['highRisk', peanut, { danger: 'highRisk' }],
  ['choose', peanut, { knowledge: knowing(['nut']) }],
  ['allergic', food('Powder', [], { serieId: 'peanut' }), { knowledge: knowing(['peanut']) }],
  ['suspect', food('Powder', [], { serieId: 'peanut' }), { knowledge: suspecting('peanut') }],
])('a tap answers "%s" for the series of %j with %j', (answer, tapped, given) => {
  expect(tapOnAllergen(tapped, { isChosen: false, isReplacing: false, knowledge: knowing(), ...given })).toBe(answer)
})
