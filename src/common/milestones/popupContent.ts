/*
 * Turns an earned badge into the words and picture of the pop-up. Allergen counts share general
 * sentences with the number filled in, while the other badges have words of their own, looked up
 * by type or count.
 */
import { translate, translateMaybe } from '@/i18n'
import type { Badge } from '@/model/milestones'
import { badgePictures, FOOD_TYPE_ICONS } from './pictures'

export type MilestonePopupContent = {
  title: string
  text: string
  /** Stands in the badge. */
  picture?: number
  /** The button's text; it only closes the pop-up, whatever it says. */
  cta?: string
}

const V3 = 'tastara.milestones.v3'

/**
 * Keys are put together at run time: 10 foods look up `foodsTried.10.title` under `V3`. An empty
 * title falls back to the general one, and an empty `cta` becomes undefined, for which the layer
 * has its own button text.
 */
const ofGroup = (group: string, values: { name: string }) => ({
  title: translateMaybe(`${V3}.${group}.title`, values) || translate('milestones.modalTitle'),
  text: translateMaybe(`${V3}.${group}.text`, values),
  cta: translateMaybe(`${V3}.${group}.cta`) || undefined,
})

/** What the pop-up says of a badge. */
export function popupContent(badge: Badge, babyName: string): MilestonePopupContent {
  const name = babyName.trim() || translate('tastara.babyName')
  if (badge.kind === 'foodTypeIntroduced') {
    return { ...ofGroup(`foodTypeIntroduced.${badge.type}`, { name }), picture: FOOD_TYPE_ICONS[badge.type] }
  }
  const { kind, count } = badge
  const picture = badgePictures[kind]
  if (kind !== 'allergens') return { ...ofGroup(`${kind}Tried.${count}`, { name }), picture }
  const text = count === 1 ? 'modalAllergenDescriptionSingle' : 'modalAlleregenDescriptionPlural'
  return {
    title: translate('milestones.modalTitle'),
    text: translate(`milestones.${text}`, { name, count }),
    picture,
  }
}
