const listeners = new Set<(url: string) => void>()

/** A page has no app scheme of its own: a link is handed over as `/?link=morsella://…`. */
export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(window.location.search).get('link')

export function onIncomingLink(listener: (url: string) => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const announceLink = (url: string) => {
  for (const listener of listeners) listener(url)
}
