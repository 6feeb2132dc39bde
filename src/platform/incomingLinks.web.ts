import { pathOfAppLink } from './allowedLinks'

const listeners = new Set<(url: string) => void>()

/** A page has no app scheme of its own: a link is handed over as `/?link=morsella://…` and becomes the page's address. */
function takeLaunchLink(): string | null {
  const link = new URLSearchParams(window.location.search).get('link')
  if (link === null) return null
  const [path = '', query = ''] = (pathOfAppLink(link) ?? '').split('?')
  const address = new URL(window.location.origin)
  address.pathname = path
  address.search = query
  window.history.replaceState(null, '', address)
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
