import { whenToPraise } from '@/common/reactions/answer'
import { selectRecipeCard } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { babiesApi, type CurrentSkills } from '@/core/rest'
import { store } from '@/core/store'
import { allergensOfMeal } from '@/model/allergens'

type Skill = CurrentSkills['activeSkills'][number]

const { getBaby } = babiesApi.endpoints

const countDone = (items: readonly { status: string; isFromSkill: boolean }[]) =>
  items.filter(({ status, isFromSkill }) => status === 'completed' && isFromSkill).length

/** What a finished skill is celebrated for: the allergen that it introduced, and what was in its last meal. */
const praisedFor = ({ isOnlyAllergen, series, recipes }: Skill, recipeId: string) => {
  const meal = recipes.find(({ sys }) => sys.id === recipeId)
  return [
    isOnlyAllergen ? series.map(({ allergen }) => allergen) : [],
    meal ? allergensOfMeal(meal, selectRecipeCard(recipeId)(store.getState())) : [],
  ]
}

/** The parent isn't left without a word for longer. */
const SOON = 2000

interface FinishedSkill {
  babyId: string
  /** The last meal, and when it was marked. */
  meal: { recipeId: string; skillId: string; foodsCount: number; isFromCompletedSkill?: boolean }
  since: number
  /** How the skill stood before that meal. */
  before: CurrentSkills
  /** Says that the meal is marked: in plain words as long as nobody knows whether there is something to celebrate. */
  tell: (praise?: string) => void
}

/** Celebrates a skill that its last meal has finished, unless the baby may react to what it was about. */
export async function celebrateSkill({ babyId, meal, since, before, tell }: FinishedSkill): Promise<void> {
  const { activeSkills, previousSkill, nextSkill } = before
  const finished = activeSkills.find(({ skillId }) => skillId === meal.skillId) ?? previousSkill ?? activeSkills[0]
  if (!finished) return tell()
  const praised = praisedFor(finished, meal.recipeId)
  const isDue = whenToPraise(babyId, since).then((answerFor) =>
    praised.every((allergens) => answerFor(allergens) === 'fine'),
  )
  const isDueSoon = await Promise.race([isDue, new Promise((resolve) => setTimeout(resolve, SOON))])
  if (!isDueSoon) tell()
  if (!(await isDue)) return

  const { data } = getBaby.select(babyId)(store.getState())
  if (!nextSkill || !data || meal.isFromCompletedSkill) return tell('Skill completed! 🎉')
  navigate(Routes.V3OrvantaIntroducedCompleted, {
    previousSkill: finished,
    nextSkill,
    activeBaby: { data },
    calculatedFoodsCount: countDone(finished.foods) + Math.max(1, meal.foodsCount),
    calculatedRecipesCount: countDone(finished.recipes) + 1,
    series: finished.series,
    praised: praised.flatMap((allergens) => allergens ?? []),
  })
}
