const listeners = new Set<(url: string) => void>()

/** A page has no app scheme of its own: a link is handed over as `/?link=morsella://…`, and taken off so that a reload doesn't follow it again. */
function takeLaunchLink(): string | null {
  const address = new URL(window.location.href)
  const link = address.searchParams.get('link')
  if (link) {
    address.searchParams.delete('link')
    window.history.replaceState(null, '', address)
  }
  return link
}

const launchLink = takeLaunchLink()

export const getLaunchLink = async (): Promise<string | null> => launchLink

export function onIncomingLink(listener: (url: string) => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const announceLink = (url: string) => {
  for (const listener of listeners) listener(url)
}
