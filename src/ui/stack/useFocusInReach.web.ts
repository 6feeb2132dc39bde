import { type RefObject, useLayoutEffect } from 'react'

const REACHABLE = ':is(a, button, [tabindex="0"]):not([inert] *)'

/** The keyboard goes along when `position` changes: to what is in reach now, if it stood on what no longer is. */
export function useFocusInReach(frame: RefObject<unknown>, position: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is in reach has changed
  useLayoutEffect(() => {
    const element = frame.current as HTMLElement | null
    const hasLeft = document.activeElement?.matches('[inert] *') && element?.contains(document.activeElement)
    if (hasLeft) element?.querySelector<HTMLElement>(REACHABLE)?.focus({ preventScroll: true })
  }, [frame, position])
}
