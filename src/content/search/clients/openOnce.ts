/** The text that screens know a missing network by. */
export const unreachable = (cause: unknown) =>
  new Error(`Unreachable hosts - ${cause instanceof Error ? cause.message : 'no answer'}`, { cause })

/** A client that loads with the first search. A browser fetches its code then, which fails like the search itself. */
export function openOnce<Client>(load: () => Promise<Client>): () => Promise<Client> {
  let opening: Promise<Client> | undefined
  return () => {
    opening ??= load().catch((error) => {
      opening = undefined
      throw unreachable(error)
    })
    return opening
  }
}
