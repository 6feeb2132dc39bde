/** Fills only the first place. A function gives the value, so that a "$&" in a name stays what it is. */
const fillFirst = <Text extends string | undefined>(text: Text, place: string, value: string) =>
  text?.replace(place, () => value) as Text extends string ? string : Text

export const interpolateBabyName = <Text extends string | undefined>(text: Text, name: string) =>
  fillFirst(text, '[[name]]', name)

export const interpolateAllergen = <Text extends string | undefined>(text: Text, allergen: string) =>
  fillFirst(text, '[[allergen]]', allergen)

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1)

/** The beginning of a long text, up to a whole word. */
export const shortened = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length + 1).replace(/[\s,;:]+[^\s,;:]*$/, '')}…` : text

/** As a search compares it: "Plátano" and "platano" are the same. */
export const plainText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .trim()

/** Whether a title answers what a parent typed, blanks and accents aside. Nothing typed finds everything. */
export const isFoundBy = (title: string | null | undefined, typed: string): boolean =>
  plainText(title ?? '').includes(plainText(typed))

const FEW = 5

/** What a parent knows a note by. */
export function firstWords(text: string): string {
  const words = text.trim().split(/\s+/)
  return words.slice(0, FEW).join(' ') + (words.length > FEW ? '…' : '')
}

export const trim = (text: string): string => text.trim()

/** The moment of a Unix time in milliseconds, to the whole second. */
export const convertMsUnixTimestampToDate = (milliseconds: number): Date =>
  new Date(Math.floor(milliseconds / 1000) * 1000)
