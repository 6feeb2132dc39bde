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
  /** Of the log and its symptoms. */
  name: string
  /** What may have caused it. */
  allergens: string[]
}

/** One of which the parent hasn't said yet whether it may be an allergy. Known allergies are none of its `allergens`. */
export type OpenReaction = NamedReaction

const shortened = (text: string) =>
  [...text].reduce((sum, letter) => (31 * sum + (letter.codePointAt(0) ?? 0)) % 2 ** 32, 0).toString(36)

/** Symptoms are nobody else's business, and the device keeps these names when the parent has signed out. */
const nameOf = ({ id, reactions }: LoggedReaction) => `${id} ${reactions.map(shortened).join('.')}`

/** Each by itself: one that is added to a log is news, one that is taken off isn't. */
function symptomsOf(name: string): string[] {
  const start = name.lastIndexOf(' ') + 1
  const symptoms = name.slice(start).split('.')
  return symptoms.map((symptom) => name.slice(0, start) + symptom)
}

/** What is remembered of a reaction once the parent has judged it, or a known allergy explains it. */
export const answersTo = ({ name, allergens }: NamedReaction): string[] =>
  symptomsOf(name).flatMap((symptom) => allergens.map((allergen) => `${symptom} ${shortened(allergen)}`))

/**
 * Sorts the reactions by what the parent has said. "open" are those to ask about; "explained" is what known allergies may
 * have caused; "unknown" are those after which it may have been anything, by name. What nobody knows of a food at this moment
 * is taken from `seen`, what was known of the same reactions before.
 */
export function sortReactions(
  logged: readonly LoggedReaction[],
  answers: readonly string[],
  allergies: BabyAllergies,
  seen: readonly NamedReaction[] = [],
) {
  const said = new Set(answers)
  const isSaid = (name: string, allergen: string) =>
    answersTo({ name, allergens: [allergen] }).every((answer) => said.has(answer))

  const reactions = logged.filter(({ allergens }) => allergens?.length !== 0)
  const all = reactions.map((one): NamedReaction => {
    const name = nameOf(one)
    const allergens = one.allergens ?? seen.find((before) => before.name === name)?.allergens ?? []
    const named = { name, allergens: [...allergens] }
    // Earlier versions remembered one answer for the whole reaction.
    if (said.has(`${one.id} ${shortened(one.reactions.join())}`))
      for (const answer of answersTo(named)) said.add(answer)
    return named
  })
  const only = (isMeant: (allergen: string, name: string) => boolean) =>
    all
      .map(({ name, allergens }) => ({ name, allergens: allergens.filter((one) => isMeant(one, name)) }))
      .filter(({ allergens }) => allergens.length > 0)
  return {
    all,
    open: only((allergen, name) => !allergies.has(allergen) && !isSaid(name, allergen)),
    explained: only((allergen) => allergies.has(allergen)),
    unknown: all.flatMap(({ name, allergens }) => (allergens.length > 0 ? [] : name)),
  }
}

/** The allergens that may have caused what is still open: neither known to the baby nor without a reaction. */
export const suspectsOf = (open: readonly OpenReaction[]): string[] => [
  ...new Set(open.flatMap(({ allergens }) => allergens)),
]

/** Those that some allergens may have caused. */
export const reactionsTo = (allergens: readonly string[], reactions: readonly NamedReaction[]): NamedReaction[] =>
  reactions.filter((reaction) => calculateIsBabyAllergic(allergens, allergiesOf(reaction.allergens)))

/** Those that tell of more than others do. */
export function notAmong(others: readonly NamedReaction[], reactions: readonly NamedReaction[]): NamedReaction[] {
  const known = others.flatMap(({ name }) => symptomsOf(name))
  return reactions.filter(({ name }) => !symptomsOf(name).every((symptom) => known.includes(symptom)))
}
