import type { KnownFood } from '@/model/foods'

const HERBS = 'Herb/Spice'
const MOST = 6

/** What goes well with everything says little about a food that is something else besides. */
export const typeToLookFor = (categories: KnownFood['categories'] = []): string | undefined =>
  (categories.find(({ name }) => name !== HERBS) ?? categories[0])?.name

/** Some of them, in any order. */
export function pickSome<Item>(items: readonly Item[]): Item[] {
  const left = [...items]
  const picked: Item[] = []
  while (left.length > 0 && picked.length < MOST) {
    picked.push(...left.splice(Math.floor(Math.random() * left.length), 1))
  }
  return picked
}
