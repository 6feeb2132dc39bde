const MOST = 30

/** Where the keyboard was, the latest last. What has left the page is not kept alive by it. */
const trail: WeakRef<HTMLElement>[] = []

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return
  trail.push(new WeakRef(target))
  if (trail.length > MOST) trail.shift()
})

const lastPlace = (isWanted: (element: HTMLElement) => boolean) => {
  const isInReach = (element?: HTMLElement) => element?.isConnected && isWanted(element) && !element.closest('[inert]')
  return trail.findLast((each) => isInReach(each.deref()))?.deref()
}

/** Where the keyboard was last of all that is in reach inside a part of the page. */
export const lastPlaceIn = (frame: Element): HTMLElement | undefined => lastPlace((element) => frame.contains(element))

/**
 * For what lies over a page and closes: the keyboard goes on where it last was below it. That is not always where it
 * was when the layer opened, since a sheet may have given way to this one.
 */
export function returnFocus(leaving: Element): void {
  const now = document.activeElement
  if (now && now !== document.body && !leaving.contains(now)) return
  lastPlace((element) => !leaving.contains(element))?.focus({ preventScroll: true })
}
