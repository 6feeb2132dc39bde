/** Spanish calls the walnut simply "nuez", and other nuts too, with one of these behind it. */
const NO_WALNUT =
  'pecan|pacan|encarcelad|moscada|mixta|surtida|variada|macadamia|del? (la india|brasil|para|macadamia|caju)'

/**
 * What names the tree nuts, in English and Spanish. A food says only that it contains some tree nut; which one stands in its
 * title, be it within a longer word, and that is written in the parent's language.
 */
const WORDS = {
  'tree nut - almond': /almond|almendra/,
  'tree nut - cashew': /cashew|anacardo|maranon|(castanas?|nue(z|ces)) de caju|nue(z|ces) de la india/,
  'tree nut - pecan': /pecan|pacan|nue(z|ces) encarcelad/,
  'tree nut - hazelnut': /hazelnut|filbert|avellana/,
  'tree nut - walnut': new RegExp(`walnut|nue(z|ces)(?! (${NO_WALNUT}))`),
  'tree nut - pistachio': /pistachio|pistacho/,
  'tree nut - brazil nut': /brazil nut|(nue(z|ces)|castanas?) del? (brasil|para)/,
  'tree nut - macadamia': /macadamia/,
  'tree nut - pine nut': /pine ?nut|\bpinon/,
} as const

export type TreeNut = keyof typeof WORDS

export const TREE_NUTS = Object.keys(WORDS) as TreeNut[]

/** Nobody knows then which nut it was. */
export const holdsEveryNut = (allergens: readonly string[]): boolean =>
  TREE_NUTS.every((nut) => allergens.includes(nut))

const plainWords = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')

/** The tree nuts that a title names; none for "Mixed nuts". */
export function treeNutsIn(title: string | undefined): TreeNut[] {
  const words = plainWords(title ?? '')
  return TREE_NUTS.filter((nut) => WORDS[nut].test(words))
}
