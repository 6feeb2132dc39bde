import { navigate, Routes } from '@/core/navigation'
import type { SkillFood } from '@/core/rest'
import { getImageUrl, type PictureSource } from '@/model/records'

/** The picture that the tile has loaded already stands on the page at once. */
const imageOf = (picture: PictureSource) => {
  const address = getImageUrl(picture, '?w=480&h=320')
  return { sizes: { lg: address, xl: address } }
}

export function openFood({ id, title, image }: SkillFood): void {
  if (!id) return
  navigate(Routes.food, { screen: Routes.foodDetails, params: { id, title, image: imageOf(image), isCustom: false } })
}

interface MealToOpen {
  sys: { id: string }
  title: string
  featureImage?: PictureSource
  /** The skill in which the page marks the meal as tried; a meal of the plan alone has none. */
  skillId?: string
  isFromCompletedSkill?: boolean
  /** A meal to cook of the older path, which has no skills: its page marks it as tried for the chapter. */
  isOfChapter?: boolean
}

export function openMeal(meal: MealToOpen): void {
  const { title, featureImage, skillId, isFromCompletedSkill, isOfChapter = false } = meal
  const { id } = meal.sys
  const ofSkill = skillId
    ? { isOrvanta: true, orvantaV3: true, skillId, isFromCompletedSkill }
    : { isOrvanta: isOfChapter }
  const params = { id, title, image: imageOf(featureImage), ...ofSkill }
  navigate(Routes.recipes, { screen: Routes.recipeDetails, params })
}
