const MOST = 30

/** Where the keyboard was, the latest last. What has left the page is not kept alive by it. */
const trail: WeakRef<HTMLElement>[] = []

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return
  trail.push(new WeakRef(target))
  if (trail.length > MOST) trail.shift()
})

const isInReach = (element: HTMLElement | undefined, leaving: Element) =>
  element?.isConnected && !leaving.contains(element) && !element.closest('[inert]')

/**
 * For what lies over a page and closes: the keyboard goes on where it last was below it. That is not always where it
 * was when the layer opened, since a sheet may have given way to this one.
 */
export function returnFocus(leaving: Element): void {
  const now = document.activeElement
  if (now && now !== document.body && !leaving.contains(now)) return
  const place = trail.findLast((each) => isInReach(each.deref(), leaving))?.deref()
  place?.focus({ preventScroll: true })
}
