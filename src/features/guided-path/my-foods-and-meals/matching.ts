/** As it is typed, blanks included. */
export const matching = <Item extends { title: string }>(items: readonly Item[], words: string): Item[] =>
  items.filter(({ title }) => title.toLowerCase().includes(words.toLowerCase()))
