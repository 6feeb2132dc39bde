import { useCallback, useRef } from 'react'
import {
  BRAZE_EVENTS,
  captureException,
  incrementCustomUserAttribute,
  logCustomEvent,
  MIXPANEL_EVENTS,
  trackMixpanel,
} from '@/core/reports'
import { babiesApi, milestonesApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { cleaned, type Milestones, newBadges } from '@/model/milestones'
import { MilestonePopup } from './MilestonePopup'
import { popupContent } from './popupContent'

const ATTEMPTS = 10
const PAUSE = 500

type Snapshot = { babyId: string; record: Milestones }

const { getMilestones } = milestonesApi.endpoints

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE))

const askAnew = async (babyId: string) =>
  cleaned(await store.dispatch(getMilestones.initiate(babyId, { forceRefetch: true, subscribe: false })).unwrap())

const hasChanged = (before: Milestones, after: Milestones) =>
  (Object.keys(before) as (keyof Milestones)[]).some((list) => before[list].length !== after[list].length)

/** The service counts a log a little after it has taken it. */
async function recordAfter({ babyId, record }: Snapshot): Promise<Milestones> {
  for (let attempt = 1; ; attempt += 1) {
    await wait()
    const now = await askAnew(babyId)
    if (attempt === ATTEMPTS || hasChanged(record, now)) return now
  }
}

const nameOf = (babyId: string) => babiesApi.endpoints.getBaby.select(babyId)(store.getState()).data?.name ?? ''

/** Tells of every badge that was earned; the first of them shows. */
function announce({ babyId, record: before }: Snapshot, after: Milestones) {
  const contents = newBadges(before, after).map((badge) => popupContent(badge, nameOf(babyId)))
  for (const { title, text } of contents) {
    incrementCustomUserAttribute('Badges_Unlocked', 1)
    logCustomEvent(BRAZE_EVENTS.TA_Badge_Unlocked, { badge: title, text })
    logCustomEvent(BRAZE_EVENTS.MilestonesReached)
  }
  if (contents[0]) MilestonePopup.show(contents[0])

  const added = (list: keyof Milestones) => after[list].filter((entry) => !before[list].includes(entry))
  const [foods, types] = [added('foodsTriedIds'), added('foodTypesTried')]
  if (foods.length + types.length === 0) return
  trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, {
    'New foods count': foods.length,
    'New food types': types.join(', '),
    'Baby ID': babyId,
  })
}

/**
 * Finds out whether a log has earned a badge, and shows it. Call `captureCurrentState` right before the write and
 * `checkForNewMilestones` after it; neither holds the parent up, so nothing waits for them.
 */
export function useMilestonesTracker() {
  const activeBabyId = useAppSelector(selectActiveBabyId)
  const snapshot = useRef<Snapshot>(undefined)
  const isDrawn = useAppSelector(({ ui }) => ui.isFirstTabDrawn)
  // The record is at hand by the time the parent saves.
  getMilestones.useQuerySubscription(activeBabyId, { skip: !isDrawn })

  const captureCurrentState = useCallback(
    (babyId = activeBabyId): void => {
      const record = getMilestones.select(babyId)(store.getState()).data
      snapshot.current = record && { babyId, record: cleaned(record) }
    },
    [activeBabyId],
  )

  const checkForNewMilestones = useCallback(
    async (babyId = activeBabyId): Promise<void> => {
      const before = snapshot.current
      // Another baby's record would earn this one badges that it hasn't.
      if (before?.babyId !== babyId) return
      snapshot.current = undefined
      try {
        announce(before, await recordAfter(before))
      } catch (error) {
        captureException(error)
      }
    },
    [activeBabyId],
  )

  return { captureCurrentState, checkForNewMilestones }
}
