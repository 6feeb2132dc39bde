import { type RefObject, useLayoutEffect } from 'react'
import { lastPlaceIn } from '@/platform/returnFocus.web'

const REACHABLE = ':is(a, button, [tabindex="0"]):not([inert] *)'

/**
 * The keyboard goes along when `position` changes, if it stood on what is out of reach now: to where it last was in what
 * has come, or to the beginning of it.
 */
export function useFocusInReach(frame: RefObject<unknown>, position: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is in reach has changed
  useLayoutEffect(() => {
    const element = frame.current as HTMLElement | null
    const hasLeft = document.activeElement?.matches('[inert] *') && element?.contains(document.activeElement)
    if (!hasLeft || !element) return
    const place = lastPlaceIn(element) ?? element.querySelector<HTMLElement>(REACHABLE)
    place?.focus({ preventScroll: true })
  }, [frame, position])
}
