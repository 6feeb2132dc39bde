/** The list that was answered, or one without entries where an answer has none. */
export const listOf = <Item>(answer: unknown): Item[] => (Array.isArray(answer) ? answer : [])
