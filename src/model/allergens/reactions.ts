import type { BabyAllergies } from './babies'

/** A logged food or meal that the baby reacted to. */
export type LoggedReaction = {
  /** Of the log. */
  id: string
  reactions: readonly string[]
  /** What can be reported after it; undefined as long as nobody knows what is in it. */
  allergens: readonly string[] | undefined
}

/** A reaction of which the parent hasn't said yet whether it may be an allergy. */
export type OpenReaction = {
  /** What the parent's answer is remembered by. Corrected, the reaction is another one and asked about anew. */
  name: string
  allergens: string[]
}

const shortened = (text: string) =>
  [...text].reduce((sum, letter) => (31 * sum + (letter.codePointAt(0) ?? 0)) % 2 ** 32, 0).toString(36)

/** Symptoms are nobody else's business, and the device keeps these names when the parent has signed out. */
const nameOf = ({ id, reactions }: LoggedReaction) => `${id} ${shortened(reactions.join())}`

/**
 * Sorts the reactions by what the parent has said. "open" are those to ask about; "answered" are all others with a
 * common allergen, also those that a report or the profile explains: they stay answered when the parent tries again.
 * "unknown" are those after which it may have been anything, by name.
 */
export function sortReactions(
  logged: readonly LoggedReaction[],
  answers: readonly string[],
  allergies: BabyAllergies,
): { open: OpenReaction[]; answered: string[]; unknown: string[] } {
  const open: OpenReaction[] = []
  const answered: string[] = []
  const unknown: string[] = []
  for (const reaction of logged) {
    const { allergens } = reaction
    if (allergens?.length === 0) continue
    const name = nameOf(reaction)
    const unexplained = allergens?.filter((allergen) => !allergies.has(allergen))
    if (answers.includes(name) || unexplained?.length === 0) answered.push(name)
    else if (unexplained) open.push({ name, allergens: unexplained })
    else unknown.push(name)
  }
  return { open, answered, unknown }
}

/** The allergens that may have caused what is still open: neither known to the baby nor without a reaction. */
export const suspectsOf = (open: readonly OpenReaction[]): string[] => [
  ...new Set(open.flatMap(({ allergens }) => allergens)),
]
