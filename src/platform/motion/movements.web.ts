/** How a value gets to another one. */
export interface Movement {
  to: number
  /** Milliseconds. */
  duration: number
  /** The part of the way that lies behind it after so many milliseconds. */
  progress: (time: number) => number
  /** False: something else has set the value before it arrived. */
  onEnd?: (isFinished: boolean) => void
}

type Curve = (part: number) => number

export const Easing = {
  linear: (part: number) => part,
  quad: (part: number) => part ** 2,
  cubic: (part: number) => part ** 3,
  out:
    (curve: Curve): Curve =>
    (part) =>
      1 - curve(1 - part),
  inOut:
    (curve: Curve): Curve =>
    (part) =>
      part < 0.5 ? curve(2 * part) / 2 : 1 - curve(2 - 2 * part) / 2,
}

export function withTiming(
  to: number,
  { duration = 300, easing = Easing.inOut(Easing.quad) } = {},
  onEnd?: Movement['onEnd'],
): Movement {
  return { to, duration, progress: (time) => easing(time / duration), onEnd }
}

/** A spring that swings when it is damped little, and otherwise comes to rest as soon as it can. */
export function withSpring(
  to: number,
  { damping, stiffness, mass = 4 }: { damping: number; stiffness: number; mass?: number },
  onEnd?: Movement['onEnd'],
): Movement {
  const pace = Math.sqrt(stiffness / mass) / 1000
  const ratio = Math.min(1, damping / (2 * Math.sqrt(stiffness * mass)))
  const decay = ratio * pace
  const swing = pace * Math.sqrt(1 - ratio ** 2)
  const progress = (time: number) =>
    1 -
    Math.exp(-decay * time) *
      (swing ? Math.cos(swing * time) + (decay / swing) * Math.sin(swing * time) : 1 + decay * time)
  // What is left of the way by then can't be seen.
  return { to, duration: 12 / decay, progress, onEnd }
}
