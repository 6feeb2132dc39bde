const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

/** "Blueberries" are the same as a blueberry. */
const singular = (word: string) => word.replace(/(?<=\p{L}{3})ies$/u, 'y')

const words = (text: string) => (plain(text).match(/[\p{L}\p{N}]+/gu) ?? []).map(singular)

/** Whether two words differ by at most so many letters: left out, added or exchanged. */
const isNear = (one: string, other: string, letters: number): boolean => {
  if (one === other) return true
  if (letters === 0) return false
  let same = 0
  while (one[same] && one[same] === other[same]) same++
  const [rest, otherRest] = [one.slice(same), other.slice(same)]
  return [
    [rest.slice(1), otherRest],
    [rest, otherRest.slice(1)],
    [rest.slice(1), otherRest.slice(1)],
  ].some(([a = '', b = '']) => isNear(a, b, letters - 1))
}

const forgiven = ({ length }: string) => (length < 4 ? 0 : length < 8 ? 1 : 2)

/**
 * How well a title answers what was typed: 4 for the same text, 3 when the title begins with it, 2 when every typed word
 * begins a word of the title or of another name, 1 when some of them are misspelt, 0 for no match. Nothing typed matches
 * everything alike.
 */
export const titleMatch = (typed: string): ((title: string, otherNames?: readonly string[]) => number) => {
  const text = typed.trim()
  if (text === '' || text === '*') return () => 1
  const wanted = words(text)
  const joined = wanted.join(' ')
  return (title, otherNames = []) => {
    const whole = words(title).join(' ')
    if (wanted.length === 0) return 0
    if (whole === joined) return 4
    if (whole.startsWith(joined)) return 3
    const present = words([title, ...otherNames].join(' '))
    const begins = (word: string) => present.some((other) => other.startsWith(word))
    if (wanted.every(begins)) return 2
    const isMisspelt = (word: string) => present.some((other) => isNear(word, other, forgiven(word)))
    return wanted.every((word) => begins(word) || isMisspelt(word)) ? 1 : 0
  }
}
