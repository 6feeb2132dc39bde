import { appMilestones, FOOD_TYPE_ICONS } from '@/common/milestones'
import type { BabyProgress, CurrentSkills } from '@/core/rest'
import { type TranslationKey, translate } from '@/i18n'
import { cleaned, hasReached, isStageCompleted, type Milestones } from '@/model/milestones'

export type ShownBadge = { key: string; picture: number; caption: string; count?: number; isEarned: boolean }
type BadgeRow = { title: TranslationKey; badges: ShownBadge[] }

const earnedFirst = (badges: ShownBadge[]): ShownBadge[] => [
  ...badges.filter(({ isEarned }) => isEarned),
  ...badges.filter(({ isEarned }) => !isEarned),
]

/** The food database has no eleven groups to reach; older babies may have counted them. */
const OUT_OF_REACH = 11

/** What the badges of the guided path are read from. */
export type Path = { progress: BabyProgress; skills: CurrentSkills }

/** Every badge there is, a row for each category, those earned in front. The older experience knows fewer, and no path. */
export function allBadges(milestones: Milestones, path: Path | undefined): BadgeRow[] {
  const isCurrent = path !== undefined
  const record = isCurrent ? cleaned(milestones) : milestones
  const { pathBadges, ...counted } = appMilestones
  const rows = Object.values(counted).map(({ title, values, storeKey, picture, label, singleLabel }): BadgeRow => {
    const badges = values.flatMap((value): ShownBadge[] => {
      const isEarned = hasReached(value, record[storeKey])
      if (typeof value === 'string') {
        const caption = translate(`tastara.milestones.foodType.${value}`)
        return isCurrent ? [{ key: value, picture: FOOD_TYPE_ICONS[value], caption, isEarned }] : []
      }
      if (isCurrent && value === OUT_OF_REACH) return []
      const caption = `${value} ${translate(value === 1 ? singleLabel : label)}`
      return [{ key: String(value), picture, caption, count: value, isEarned }]
    })
    return { title, badges: earnedFirst(badges) }
  })
  if (!path) return rows
  const stages = path.progress.stages.map((stage) => ({
    key: stage.id,
    picture: pathBadges.picture,
    caption: stage.title,
    isEarned: stage.progress >= 100 || isStageCompleted(stage, path.skills),
  }))
  return [...rows, { title: pathBadges.title, badges: earnedFirst(stages) }]
}
