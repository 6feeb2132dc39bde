/*
 * Compares the two language trees and checks how the lookup treats unknown keys, placeholders and
 * a change of language. The trees are flattened into dotted paths, the form in which `translate`
 * takes its keys. The language is shared module state, so each test has to start from English.
 */
import { en } from './en'
import { es } from './es'
import { i18n } from './language'
import { type TranslationKey, translate, translateMaybe } from './translate'

type Tree = { readonly [name: string]: string | Tree }

/**
 * The recursion carries the path along: `{ common: { save: 'Save' } }` gives `[['common.save',
 * 'Save']]`.
 */
const leaves = (tree: Tree, path = ''): [string, string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : leaves(node, `${path}${name}.`),
  )

/**
 * Distinct and sorted, so that a translation may reorder or repeat its placeholders; a text
 * without any gives the empty string.
 */
const markers = (text: string) => [...new Set(text.match(/\{+\w+\}+|\[\[\w+\]\]|<\/?\w+>/g))].sort().join(' ')

// Without the reset, a test that ends in Spanish would make the next one read its English half in
// Spanish.
afterEach(() => {
  i18n.locale = 'en'
})

test('both languages hold the same keys', () => {
  const keys = (tree: Tree) => leaves(tree).map(([key]) => key)
  expect(keys(es).sort()).toEqual(keys(en).sort())
})

test.each([
  'recipes.editList',
  'recipes.saveList',
  'guide.addToList',
  'tastara.foodDetailsScreen.foodLogs.editLog.saveSuccess',
  'tastara.foodDetailsScreen.foodLogs.editLog.saveSuccessAction',
  'tastara.foodDetailsScreen.unfavoriteToast',
  'tastara.foodDetailsScreen.unfavoriteToastAction',
  'tastara.tracker.bookmarksTab.emptyStateText',
  'tastara.tracker.bookmarksTab.emptyStateDescription',
  'tastara.onboardingV3.readyToGo.title',
  'tastara.onboardingV3.readyToGo.description',
  'tastara.onboardingV3.readyToGo.cta',
] as const)('%s shows in English to everybody', (key) => {
  // Read before the switch, because `translate` looks up the language at each call.
  const english = translate(key)
  i18n.locale = 'es'
  expect(translate(key)).toBe(english)
})

test('a text and its translation name the same placeholders, but for a few whose caller fills both', () => {
  const english = new Map(leaves(en))
  const different = leaves(es).filter(([key, text]) => markers(text) !== markers(english.get(key) ?? ''))
  // In the order of the Spanish tree, where number-like keys are enumerated in ascending order: 5
  // before 10.
  expect(different.map(([key]) => key)).toEqual([
    'onboardingScreen.questionDietary.question',
    'tastara.addFoodsExploreMore.warning.title',
    'tastara.milestones.v3.foodTypesTried.5.text',
    'tastara.milestones.v3.foodTypesTried.10.text',
    'tastara.recipeDetailsScreen.mealLogs.editLog.saveError',
  ])
})

test.each<[TranslationKey | undefined, string, string]>([
  ['common.save', 'Save', 'Guardar'],
  ['filters.options.age.6', '6 mo+', '6 m+'],
  ['recipes.editList', 'Edit List', 'Edit List'],
  ['tastara.readinessQuiz.summary.summaryTitleEnd', 'summary', ''],
  [undefined, '', ''],
])('%s reads in the language in force', (key, english, spanish) => {
  expect(translate(key)).toBe(english)
  i18n.locale = 'es'
  expect(translate(key)).toBe(spanish)
})

// The replacement is a function, so `$&` isn't expanded, and an inserted `{{name}}` isn't scanned
// again.
test('values fill every occurrence of their placeholder and are taken literally', () => {
  expect(translate('tracker.didNameBabyReaction', { name: 'A$&B {{name}}' })).toBe('Did A$&B {{name}} have a reaction?')
  i18n.locale = 'es'
  expect(translate('tastara.shoppingListQuantities.successMealsMessage', { count: 2, plural: 's' })).toBe(
    '2 ingredientes añadidos a la lista de compras',
  )
})

// In turn: a missing name, a branch instead of a text, a step into a string, an inherited property
// and an empty name.
test.each(['filters.options.skillLevel.expert', 'filters.options', 'common.save.length', 'common.toString.name', ''])(
  'the unknown key "%s" reads as the empty text',
  (key) => {
    expect(translateMaybe(key)).toBe('')
  },
)
