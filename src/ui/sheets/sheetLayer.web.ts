import { createContext } from 'react'

/** The element that open sheets are drawn in, behind the screens in the document and above them on the page. */
export const SheetLayer = createContext<HTMLElement | null>(null)

/** Closes the sheet around the caller. */
export const SheetClose = createContext<() => void>(() => {})

/** Keyboard and screen readers reach the topmost sheet only, or the screens when there is none. */
export function keepFocusOnTop(layer: HTMLElement, leaving?: HTMLElement) {
  const stack = [layer.previousElementSibling, ...layer.children].filter((element) => element !== leaving)
  for (const element of stack) {
    if (element instanceof HTMLElement) element.inert = element !== stack.at(-1)
  }
}
