import { isAllowedLink, pathOfAppLink } from './allowedLinks'
import { announceLink } from './incomingLinks.web'

/** App links stay in the page; everything else opens beside it. */
export async function openLink(url: string): Promise<boolean> {
  if (!isAllowedLink(url)) return false
  if (pathOfAppLink(url) !== undefined) {
    announceLink(url)
    return true
  }
  if (/^(mailto|tel):/i.test(url)) {
    window.location.assign(url)
    return true
  }
  window.open(url, '_blank', 'noopener,noreferrer')
  return true
}
