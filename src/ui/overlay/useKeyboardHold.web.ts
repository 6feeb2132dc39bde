import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'

/** Escape closes the layer, and Tab goes around inside it; a layer without a button gives way to both. */
export function useKeyboardHold(layer: RefObject<View | null>, onClose: () => void): void {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const frame = layer.current as unknown as HTMLElement | null
    const before = document.activeElement
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' && event.key !== 'Tab') return
      const buttons = [...(frame?.querySelectorAll<HTMLElement>('[role=button]:not([tabindex="-1"])') ?? [])]
      if (event.key === 'Tab' && buttons.length === 0) return close()
      event.preventDefault()
      event.stopPropagation()
      if (event.key === 'Escape') return close()
      const place = buttons.indexOf(document.activeElement as HTMLElement)
      buttons.at((event.shiftKey ? place - 1 : place + 1) % buttons.length)?.focus()
    }
    // Before the sheets below hear of it.
    window.addEventListener('keydown', onKey, true)
    return () => {
      window.removeEventListener('keydown', onKey, true)
      if (frame?.contains(document.activeElement) && before instanceof HTMLElement)
        before.focus({ preventScroll: true })
    }
  }, [layer])
}
