import {
  BRAZE_EVENTS,
  incrementCustomUserAttribute,
  logCustomEvent,
  MIXPANEL_EVENTS,
  trackMixpanel,
} from '@/core/reports'
import { type AnsweredFood, babiesApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { countsReached, type Milestones, newBadges } from '@/model/milestones'
import { MilestonePopup } from './MilestonePopup'
import { badgePictures } from './pictures'
import { popupContent } from './popupContent'

const nameOf = (babyId: string) => babiesApi.endpoints.getBaby.select(babyId)(store.getState()).data?.name ?? ''

/** Tells of every badge that was earned; the first of them shows where there is something to celebrate. */
export function tellOfBadges(babyId: string, before: Milestones, after: Milestones, isCelebrated: boolean): void {
  const contents = newBadges(before, after).map((badge) => popupContent(badge, nameOf(babyId)))
  for (const { title, text } of contents) {
    incrementCustomUserAttribute('Badges_Unlocked', 1)
    logCustomEvent(BRAZE_EVENTS.TA_Badge_Unlocked, { badge: title, text })
    logCustomEvent(BRAZE_EVENTS.MilestonesReached)
  }
  if (contents[0] && isCelebrated) MilestonePopup.show(contents[0])

  const added = (list: keyof Milestones) => after[list].filter((entry) => !before[list].includes(entry))
  const [foods, types] = [added('foodsTriedIds'), added('foodTypesTried')]
  if (foods.length + types.length === 0) return
  trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, {
    'New foods count': foods.length,
    'New food types': types.join(', '),
    'Baby ID': babyId,
  })
}

const olderWords = {
  foods: ['milestones.modalFoodDescriptionSingle', 'milestones.modalFoodDescriptionPlural'],
  foodTypes: ['milestones.modalTypeDescriptionSingle', 'milestones.modalTypeDescriptionPlural'],
  allergens: ['milestones.modalAllergenDescriptionSingle', 'milestones.modalAlleregenDescriptionPlural'],
} as const

/** The same on the older experience, from one food to the next; the last badge reached stays. */
export function tellOfOlderBadges(
  babyId: string,
  records: readonly Milestones[],
  foods: readonly AnsweredFood[],
  isCelebrated: boolean,
): void {
  const name = nameOf(babyId).trim() || translate('common.emptyBabyName')
  const reached = records.slice(1).flatMap((after, index) => countsReached(records[index] ?? after, after))
  for (const { kind, count } of reached) {
    const text = translate(olderWords[kind][count === 1 ? 0 : 1], { name, count })
    if (isCelebrated)
      MilestonePopup.show({ title: translate('milestones.modalTitle'), text, picture: badgePictures[kind] })
    logCustomEvent(BRAZE_EVENTS.MilestonesReached)
  }
  for (const { item } of foods) {
    const food = { 'Food name': item?.title ?? 'Food name not found', 'Baby ID': babyId }
    trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, food)
  }
}
