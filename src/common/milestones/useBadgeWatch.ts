import { captureException } from '@/core/reports'
import { type AnsweredFood, askNow, milestonesApi, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { cleaned, type Milestones, withFood } from '@/model/milestones'
import { showBadge } from './showBadge'
import { tellOfBadges, tellOfOlderBadges } from './tellOfBadges'

const ATTEMPTS = 10
const PAUSE = 500

const { getMilestones } = milestonesApi.endpoints

/** What is known of the record; an answer still on its way counts as the state before a log that is sent now. */
const recordNow = async (babyId: string) =>
  getMilestones.select(babyId)(store.getState()).data ??
  (await store.dispatch(getMilestones.initiate(babyId, { subscribe: false })).unwrap())

const refetchRecord = (babyId: string) => store.dispatch(askNow(getMilestones, babyId)).unwrap()

const hasChanged = (before: Milestones, after: Milestones) =>
  (Object.keys(before) as (keyof Milestones)[]).some((list) => before[list].length !== after[list].length)

/** The service counts a log a little after it has taken it. */
async function recordAfter(babyId: string, before: Milestones): Promise<Milestones> {
  for (let attempt = 1; ; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE))
    const now = cleaned(await refetchRecord(babyId))
    if (attempt === ATTEMPTS || hasChanged(before, now)) return now
  }
}

/** The record after each food of one save; after the save as a whole where the answer doesn't say what the foods are. */
async function recordsAfter(babyId: string, before: Milestones, foods: readonly AnsweredFood[]) {
  const records: Milestones[] = []
  for (const { food, item } of foods) {
    if (!item?.categories) return [await recordAfter(babyId, before)]
    records.push(withFood(records.at(-1) ?? before, { ...item, id: food.id }))
  }
  return records.length > 0 ? records : [await recordAfter(babyId, before)]
}

/** What the baby has just reacted to is nothing to celebrate, and no next taste is proposed. */
const hasReacted = (babyId: string, since: number): boolean =>
  (store.getState().openReactions.saved[babyId]?.at ?? 0) >= since

interface Save {
  babyId: string
  foods: readonly AnsweredFood[]
  /** When it was sent. */
  since: number
  isCelebrated: boolean
}

async function check({ babyId, foods, since, isCelebrated }: Save, before: Milestones): Promise<Milestones> {
  const flags = stagesApi.endpoints.getFlags.initiate(babyId, { subscribe: false })
  const { orvantaVersion } = await store.dispatch(flags).unwrap()
  if (orvantaVersion === 'v3') {
    const after = await recordAfter(babyId, before)
    const badges = await tellOfBadges(babyId, before, after)
    if (isCelebrated) void showBadge(babyId, since, badges)
    return after
  }
  const records = await recordsAfter(babyId, before, foods)
  const badges = await tellOfOlderBadges(babyId, [before, ...records], foods)
  if (isCelebrated) void showBadge(babyId, since, badges)
  return records.at(-1) ?? before
}

/** Checks that still run. Each ends with the record that the next log of the same baby begins with. */
const running = new Map<string, Promise<Milestones | undefined>>()

const reported = (error: unknown) => {
  captureException(error)
  return undefined
}

function watchBadges(babyId: string): (foods?: readonly AnsweredFood[]) => void {
  if (!babyId) return () => undefined
  const begun = Date.now()
  const before = (running.get(babyId) ?? recordNow(babyId)).then((record) => record && cleaned(record)).catch(reported)
  return (foods = []) => {
    const save = { babyId, foods, since: begun, isCelebrated: !hasReacted(babyId, begun) }
    const checked = before.then((record) => record && check(save, record)).catch(reported)
    running.set(babyId, checked)
    void checked.then(() => running.get(babyId) === checked && running.delete(babyId))
  }
}

export type WatchBadges = () => ReturnType<typeof watchBadges>

/**
 * For whatever a food or meal is logged from: finds out whether a save has earned badges, and shows the pop-up. Call what
 * it answers right before the write, and what that answers once the log is stored, with the foods of the service:
 *
 *     const watchBadges = useBadgeWatch(babyId)
 *     …
 *     const showBadges = watchBadges()
 *     const { data } = await …
 *     if (data) showBadges(data)
 *
 * Neither holds the parent up or fails, so nothing waits for them. The baby's record is there by the time the parent
 * saves; a sheet that lies ready says when it is open, and asks only then.
 */
export function useBadgeWatch(babyId: string, isOpen = true): WatchBadges {
  getMilestones.useQuerySubscription(babyId, { skip: !isOpen || !babyId })
  return () => watchBadges(babyId)
}
