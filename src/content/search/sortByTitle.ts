type Titled = { title?: string }

const compare = (one: Titled, other: Titled) =>
  (one.title ?? '').toLowerCase().localeCompare((other.title ?? '').toLowerCase())

/** An index ranks by the match first; who asks for titles in their order within a search gets it here. */
export const sortByTitle = <Item extends Titled>(items: readonly Item[], order?: string | null): Item[] =>
  [...items].sort(order === 'asc' ? compare : (one, other) => compare(other, one))
