import type { SheetHandle } from '@/ui'

const DELAY = 3000

/**
 * The offer that the tabs make by themselves, once as long as it stands. Every screen that makes the same offer shares
 * this, so that an answer given anywhere ends it.
 */
let hasBeenMade = false
let timer: ReturnType<typeof setTimeout> | undefined
let shown: SheetHandle | null = null

const cancel = () => clearTimeout(timer)

export const automaticOffer = {
  plan(getSheet: () => SheetHandle | null): void {
    cancel()
    if (hasBeenMade) return
    timer = setTimeout(() => {
      hasBeenMade = true
      shown = getSheet()
      shown?.present()
    }, DELAY)
  },
  cancel,
  /** Takes the offer back and lets it be made anew. */
  reset(): void {
    cancel()
    hasBeenMade = false
    const sheet = shown
    shown = null
    sheet?.dismiss()
  },
}
