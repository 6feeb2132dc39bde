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
import { badgePictures } from './pictures'
import { popupContent } from './popupContent'
import type { EarnedBadge } from './showBadge'

/** Another baby may be in front by now, and what was known of this one forgotten. */
async function nameOf(babyId: string): Promise<string> {
  const { data } = await store.dispatch(babiesApi.endpoints.getBaby.initiate(babyId, { subscribe: false }))
  return data?.name ?? ''
}

const addedTo = (list: keyof Milestones, before: Milestones, after: Milestones) =>
  after[list].filter((entry) => !before[list].includes(entry))

/** An allergen that the baby reacted to long ago is no reason to keep silent of the next ones. */
const spokenOf = (kind: string, before: Milestones, after: Milestones) =>
  kind === 'allergens' ? addedTo('allergensTried', before, after) : []

/** Tells of every badge that was earned. Answers them in the order in which they are worth a celebration. */
export async function tellOfBadges(babyId: string, before: Milestones, after: Milestones): Promise<EarnedBadge[]> {
  const name = await nameOf(babyId)
  const badges = newBadges(before, after).map((badge) => ({
    content: popupContent(badge, name),
    allergens: spokenOf(badge.kind, before, after),
  }))
  for (const { title, text } of badges.map(({ content }) => content)) {
    incrementCustomUserAttribute('Badges_Unlocked', 1)
    logCustomEvent(BRAZE_EVENTS.TA_Badge_Unlocked, { badge: title, text })
    logCustomEvent(BRAZE_EVENTS.MilestonesReached)
  }

  const foods = addedTo('foodsTriedIds', before, after)
  const types = addedTo('foodTypesTried', before, after)
  if (foods.length + types.length > 0) {
    trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, {
      'New foods count': foods.length,
      'New food types': types.join(', '),
      'Baby ID': babyId,
    })
  }
  return badges
}

const olderWords = {
  foods: ['milestones.modalFoodDescriptionSingle', 'milestones.modalFoodDescriptionPlural'],
  foodTypes: ['milestones.modalTypeDescriptionSingle', 'milestones.modalTypeDescriptionPlural'],
  allergens: ['milestones.modalAllergenDescriptionSingle', 'milestones.modalAlleregenDescriptionPlural'],
} as const

/** The same on the older experience, from one food to the next; the last badge reached comes first. */
export async function tellOfOlderBadges(
  babyId: string,
  records: readonly Milestones[],
  foods: readonly AnsweredFood[],
): Promise<EarnedBadge[]> {
  const name = (await nameOf(babyId)).trim() || translate('common.emptyBabyName')
  const badges = records.slice(1).flatMap((after, index) => {
    const before = records[index] ?? after
    return countsReached(before, after).map(({ kind, count }) => {
      const text = translate(olderWords[kind][count === 1 ? 0 : 1], { name, count })
      return {
        content: { title: translate('milestones.modalTitle'), text, picture: badgePictures[kind] },
        allergens: spokenOf(kind, before, after),
      }
    })
  })
  for (const _ of badges) logCustomEvent(BRAZE_EVENTS.MilestonesReached)
  for (const { item } of foods) {
    const food = { 'Food name': item?.title ?? 'Food name not found', 'Baby ID': babyId }
    trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, food)
  }
  return badges.reverse()
}
