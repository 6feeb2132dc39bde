let touches = 0
let endedAt = 0

/** A hurried parent presses again within this time. */
const CALM_MS = 500

/** `GestureRoot` tells how many fingers are on the screen. */
export function noteTouches(count: number): void {
  if (touches > 0 && count === 0) endedAt = Date.now()
  touches = count
}

/** Whether a finger is on the screen, or was there a moment ago. */
export const isPressing = (): boolean => touches > 0 || Date.now() - endedAt < CALM_MS
