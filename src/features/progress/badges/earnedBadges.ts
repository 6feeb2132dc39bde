/*
 * Collects only the badges that are already earned. The reached values of three categories are
 * picked from the cleaned milestones and then split by type: numbers become count badges and
 * strings become food type badges. Finished stages come last, and nothing is sorted by time.
 */
import { appMilestones, badgePictures, FOOD_TYPE_ICONS } from '@/common/milestones'
import type { BabyProgress, CurrentSkills } from '@/core/rest'
import { translate } from '@/i18n'
import { cleaned, hasReached, isStageCompleted, type Milestones } from '@/model/milestones'

export type EarnedBadge = { key: string; picture: number; caption: string; count?: number }

/** The badges that the baby has by now: by count, by food type, by finished stage of the guided path. */
export function getAllAchievedMilestones(
  milestones: Milestones,
  progress: BabyProgress,
  skills: CurrentSkills,
): EarnedBadge[] {
  const record = cleaned(milestones)
  const { foods, allergens, foodTypes } = appMilestones
  const values = [foods, allergens, foodTypes].flatMap(({ values, storeKey, picture, label, singleLabel }) =>
    values
      .filter((value) => hasReached(value, record[storeKey]))
      .map((value) => ({ value, picture, label, singleLabel })),
  )
  // The key joins label and number, because the same number could occur in more than one category.
  // The number itself goes into count, so the caption is only the word: 1 takes singleLabel, 5
  // takes label.
  const counts = values.flatMap(({ value, picture, label, singleLabel }): EarnedBadge[] =>
    typeof value === 'number'
      ? [{ key: `${label} ${value}`, picture, caption: translate(value === 1 ? singleLabel : label), count: value }]
      : [],
  )
  const types = values.flatMap(({ value }): EarnedBadge[] =>
    typeof value === 'string'
      ? [{ key: value, picture: FOOD_TYPE_ICONS[value], caption: translate(`tastara.milestones.foodType.${value}`) }]
      : [],
  )
  const stages = progress.stages.filter((stage) => isStageCompleted(stage, skills))
  return [
    ...counts,
    ...types,
    ...stages.map(({ id, title }) => ({ key: id, picture: badgePictures.pathBadges, caption: title })),
  ]
}
