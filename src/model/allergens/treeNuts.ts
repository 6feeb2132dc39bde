/**
 * The tree nuts by the words that name them, in English and Spanish. A food says only that it contains some tree nut;
 * which one stands in its title, and that is written in the parent's language.
 */
const WORDS = {
  'tree nut - almond': 'almonds?|almendras?',
  'tree nut - cashew': 'cashews?|anacardos?|maranon(es)?|(castanas?|nue(z|ces)) de caju|nue(z|ces) de la india',
  'tree nut - pecan': 'pecans?|pecanas?|pacanas?|nue(z|ces) encarceladas?',
  'tree nut - hazelnut': 'hazelnuts?|filberts?|avellanas?',
  'tree nut - walnut': 'walnuts?|nue(z|ces)',
  'tree nut - pistachio': 'pistachios?|pistachos?',
  'tree nut - brazil nut': 'brazil nuts?|(nue(z|ces)|castanas?) del? (brasil|para)',
  'tree nut - macadamia': '(nue(z|ces) de )?macadamias?',
  'tree nut - pine nut': 'pine ?nuts?|pinon(es)?',
} as const

export type TreeNut = keyof typeof WORDS

export const TREE_NUTS = Object.keys(WORDS) as TreeNut[]

/** Nobody knows then which nut it was. */
export const holdsEveryNut = (allergens: readonly string[]): boolean =>
  TREE_NUTS.every((nut) => allergens.includes(nut))

/** Spanish calls the walnut simply "nuez", and other nuts too, with a word behind it. */
const NO_WALNUT =
  '(?! (pecan|pacan|encarcelad|moscada|mixta|surtida|variada|macadamia|del? (la india|brasil|para|macadamia|caju)))'

const patterns = TREE_NUTS.map((nut) => {
  const end = nut === 'tree nut - walnut' ? NO_WALNUT : ''
  return [nut, new RegExp(`\\b(${WORDS[nut]})\\b${end}`)] as const
})

const plainWords = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')

/** The tree nuts that a title names; none for "Mixed nuts". */
export function treeNutsIn(title: string | undefined): TreeNut[] {
  const words = plainWords(title ?? '')
  return patterns.flatMap(([nut, pattern]) => (pattern.test(words) ? nut : []))
}
