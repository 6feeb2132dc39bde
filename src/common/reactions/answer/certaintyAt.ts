/** How long an answer holds. The page in front renews it in time. */
const YOUNG = 60_000

/** What the device last knew holds while a late renewal is waited for, but no longer than that. */
export const PATIENCE = 5000

/** One of the answers that tell of reactions. */
export interface Told {
  /** The moment for which it speaks; 0 as long as it isn't there. */
  asked: number
  /** When somebody began to wait for the next one. */
  awaited: number
  /** The last renewal was refused or lost, or there is no connection for one. */
  hasFailed: boolean
}

/** When the app last fell asleep, and when it woke up; that is never while it sleeps. */
export interface Sleep {
  asleep: number
  awake: number
}

/** "awaited": the answers are still to come, and it is too early to tell the parent. */
export type Certainty = 'certain' | 'awaited' | 'late' | 'refused'

export function certaintyAt(now: number, answers: readonly Told[], { asleep, awake }: Sleep): Certainty {
  const oldAt = (moment: number) => answers.filter(({ asked }) => moment >= asked + YOUNG)
  const holdsAt = (moment: number) =>
    oldAt(moment).every(({ awaited, hasFailed }) => !hasFailed && moment < awaited + PATIENCE)
  if (holdsAt(now)) return 'certain'
  const hasFailed = oldAt(now).some((answer) => answer.hasFailed)
  // Nobody renews anything, and nobody looks, while the app is asleep: what held until then gets its time afterwards.
  if (holdsAt(asleep) && now < awake + PATIENCE) return hasFailed ? 'awaited' : 'certain'
  return hasFailed ? 'refused' : 'late'
}

/** When that changes by itself; never when only an answer can change it. */
export const nextChange = (now: number, answers: readonly Told[], { awake }: Sleep): number =>
  Math.min(
    ...[awake + PATIENCE, ...answers.flatMap(({ asked, awaited }) => [asked + YOUNG, awaited + PATIENCE])].filter(
      (moment) => moment > now,
    ),
  )
