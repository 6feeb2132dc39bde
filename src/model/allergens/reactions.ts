import { allergiesOf, type BabyAllergies, calculateIsBabyAllergic } from './babies'

/** A logged food or meal that the baby reacted to. */
export type LoggedReaction = {
  /** Of the log. */
  id: string
  reactions: readonly string[]
  /** What can be reported after it; undefined as long as nobody knows what is in it. */
  allergens: readonly string[] | undefined
}

export type NamedReaction = {
  /** What the parent's answer is remembered by. Corrected, the reaction is another one and asked about anew. */
  name: string
  /** What may have caused it. */
  allergens: string[]
}

/** One of which the parent hasn't said yet whether it may be an allergy. Known allergies are none of its `allergens`. */
export type OpenReaction = NamedReaction

const shortened = (text: string) =>
  [...text].reduce((sum, letter) => (31 * sum + (letter.codePointAt(0) ?? 0)) % 2 ** 32, 0).toString(36)

/** Symptoms are nobody else's business, and the device keeps these names when the parent has signed out. */
const nameOf = ({ id, reactions }: LoggedReaction) => `${id} ${shortened(reactions.join())}`

/**
 * Sorts the reactions by what the parent has said. "open" are those to ask about; "explained" are those that nothing but a
 * known allergy has caused, by name; "unknown" are those after which it may have been anything.
 */
export function sortReactions(logged: readonly LoggedReaction[], answers: readonly string[], allergies: BabyAllergies) {
  const all: NamedReaction[] = []
  const open: OpenReaction[] = []
  const answered: string[] = []
  const explained: string[] = []
  const unknown: string[] = []
  for (const reaction of logged) {
    const { allergens } = reaction
    if (allergens?.length === 0) continue
    const name = nameOf(reaction)
    all.push({ name, allergens: [...(allergens ?? [])] })
    const unexplained = allergens?.filter((allergen) => !allergies.has(allergen))
    if (answers.includes(name)) answered.push(name)
    else if (!unexplained) unknown.push(name)
    else if (unexplained.length === 0) explained.push(name)
    else open.push({ name, allergens: unexplained })
  }
  return { all, open, answered, explained, unknown }
}

/** The allergens that may have caused what is still open: neither known to the baby nor without a reaction. */
export const suspectsOf = (open: readonly OpenReaction[]): string[] => [
  ...new Set(open.flatMap(({ allergens }) => allergens)),
]

/** Those that some allergens may have caused. */
export const reactionsTo = (allergens: readonly string[], reactions: readonly NamedReaction[]): NamedReaction[] =>
  reactions.filter((reaction) => calculateIsBabyAllergic(allergens, allergiesOf(reaction.allergens)))

export const notAmong = (others: readonly NamedReaction[], reactions: readonly NamedReaction[]): NamedReaction[] =>
  reactions.filter(({ name }) => !others.some((other) => other.name === name))
