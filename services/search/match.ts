const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

const words = (text: string) => plain(text).match(/[\p{L}\p{N}]+/gu) ?? []

/**
 * How well a title answers what was typed: 3 for the same text, 2 when the title begins with it, 1 when every typed
 * word begins a word of the title, 0 for no match. Nothing typed matches everything alike.
 */
export const titleMatch = (typed: string): ((title: string) => number) => {
  const text = typed.trim()
  if (text === '' || text === '*') return () => 1
  const wanted = words(text)
  const joined = wanted.join(' ')
  return (title) => {
    const present = words(title)
    if (wanted.length === 0 || !wanted.every((word) => present.some((other) => other.startsWith(word)))) return 0
    const whole = present.join(' ')
    return whole === joined ? 3 : whole.startsWith(joined) ? 2 : 1
  }
}
