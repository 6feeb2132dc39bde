import { useSyncExternalStore } from 'react'
import { watched } from '@/platform/watched'
import type { SheetHandle } from '@/ui'
import { isInUse } from '@/ui/quiet'

const DELAY = 3000

/**
 * The offer that the tabs make by themselves, once as long as it stands. Every screen that makes the same offer shares
 * this, so that an answer given anywhere ends it.
 */
let hasBeenMade = false
let timer: ReturnType<typeof setTimeout> | undefined
const shown = watched<SheetHandle | null>(null)
const holders = new Set<object>()

const cancel = () => clearTimeout(timer)

export const automaticOffer = {
  plan(getSheet: () => SheetHandle | null): void {
    cancel()
    if (hasBeenMade) return
    timer = setTimeout(() => {
      if (holders.size > 0 || isInUse()) return automaticOffer.plan(getSheet)
      hasBeenMade = true
      shown.set(getSheet())
      shown.get()?.present()
    }, DELAY)
  },
  cancel,
  /** Something else asks for the parent's attention: the offer waits until the returned function is called. */
  hold(): () => void {
    const holder = {}
    holders.add(holder)
    return () => void holders.delete(holder)
  },
  /** The parent has heard of it and isn't asked a second time. */
  close(): void {
    cancel()
    hasBeenMade = true
    const sheet = shown.get()
    shown.set(null)
    sheet?.dismiss()
  },
  /** It no longer stands; another one may come. */
  reset(): void {
    automaticOffer.close()
    hasBeenMade = false
  },
}

/** Whoever else wants to ask the parent something waits as long. */
export const useIsOfferOpen = (): boolean => useSyncExternalStore(shown.subscribe, () => shown.get() !== null)
