/** The same answer without the content store's type names, at every depth. */
export function removeTypenames<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) return answer.map(removeTypenames) as Answer
  if (answer === null || typeof answer !== 'object') return answer
  const entries = Object.entries(answer).filter(([name]) => name !== '__typename')
  return Object.fromEntries(entries.map(([name, value]) => [name, removeTypenames(value)])) as Answer
}
