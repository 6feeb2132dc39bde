/*
 * Reads the active baby's meal plan, fills its meals with their contents, and adds or removes
 * single meals. Both changes run through one helper, which marks the meal as changing, waits for
 * the request, then shows the refusal or reads the plan again. Additions are first checked against
 * the known reactions, and what is held back is told to the parent. A second hook gathers what the
 * baby has tried, avoids or is in doubt about.
 */
import { useCallback, useMemo, useState } from 'react'
import { useBabyAllergies, useReactionMarks } from '@/common/babies'
import { useReactions } from '@/common/reactions/answer'
import { partBeforeSending } from '@/common/reactions/beforeSending'
import { hideLeftOut, tellLeftOut } from '@/common/reactions/LeftOut'
import { useMealContents } from '@/common/recipes'
import { setCorrectLocaleString } from '@/content'
import {
  answerOnly,
  known,
  useAddMealsToPlanMutation,
  useGetMealPlanQuery,
  useGetMealsTriedQuery,
  useRemoveMealFromPlanMutation,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { type Chosen, marksOf } from '@/model/allergens'
import { changedPlan, mealsOfPlan } from '@/model/path'
import { CustomToast, useIsInSight } from '@/ui'

/** What the active baby has to do with the meals of the plan. */
export function usePlanMarks() {
  // Uses currentData, which RTK Query leaves undefined while a newly chosen baby has no answer
  // yet, so the former baby's meals don't show for this one.
  const { currentData: eaten } = useGetMealsTriedQuery({ babyId: useAppSelector(selectActiveBabyId) }, answerOnly())
  const allergies = useBabyAllergies()
  const { markOfMeal } = useReactionMarks()
  // A Set made from undefined is empty: until the answer is there, no meal counts as tried.
  const tried: ReadonlySet<string> = useMemo(() => new Set(eaten?.meals?.recipesTriedIds), [eaten])
  const { avoided, doubt } = useReactions()
  return { tried, markOfMeal, allergies, avoided, doubt }
}

type Entry = { recipeId: string; date: string }

/** The active baby's plan, and how to change it. */
export function usePlan(skillId?: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  const locale = setCorrectLocaleString(useLanguage())
  const answer = useGetMealPlanQuery({ babyId, locale }, answerOnly())
  const { currentData } = answer
  const { fill, contents } = useMealContents(useMemo(() => mealsOfPlan(currentData), [currentData]))
  // Stays undefined as long as there is no plan, and is worked out again when fill changes, so
  // contents that arrive later reach the meals.
  const plan = useMemo(() => currentData && changedPlan(currentData, (meals) => meals.map(fill)), [currentData, fill])
  const reactions = useReactions()
  const [addMeals] = useAddMealsToPlanMutation()
  const [removeMeal] = useRemoveMealFromPlanMutation()
  /** The meals whose place in the plan is changing, until the plan shows it. */
  const [changing, setChanging] = useState<readonly string[]>([])
  const { refetch } = answer
  const isInSight = useIsInSight()

  // Takes a request that has already been started and only follows its course. The id stays in the
  // changing list until the new plan has been read, not just until the write ends, so a meal isn't
  // released while the old plan still shows.
  const during = useCallback(
    async ({ recipeId }: Entry, write: PromiseLike<{ error?: unknown }>, refusal: string) => {
      // Built from the latest list, because several meals can be changing at the same time.
      setChanging((others) => [...others, recipeId])
      CustomToast.hideFailures()
      const { error } = await write
      if (error) CustomToast.show({ type: 'error', text1: refusal })
      // A page that was left reads no plan any more.
      else if (isInSight()) await refetch()
      setChanging((others) => others.filter((id) => id !== recipeId))
    },
    [refetch, isInSight],
  )
  const add = useCallback(
    (meal: Chosen & { id: string }, date: string) => {
      const entry = { recipeId: meal.id, date }
      hideLeftOut()
      const write = async () => {
        const { left, leftOut } = await partBeforeSending(babyId, [{ ...meal, marks: marksOf(meal, reactions) }])
        tellLeftOut(leftOut)
        // With nothing left to send, the empty object has no error and so passes for a success: no
        // refusal is shown on top of what was told about the meal left out.
        return left.length > 0 ? addMeals({ babyId, newMeals: [{ ...entry, ...(skillId && { skillId }) }] }) : {}
      }
      return during(entry, write(), translate('library.errorTitle'))
    },
    [babyId, skillId, reactions, during, addMeals],
  )
  const remove = useCallback(
    (entry: Entry) => {
      const { recipeId, date } = entry
      const removed = removeMeal({ babyId, mealToRemove: { recipeId, date } })
      return during(entry, removed, translate('tastara.mealPlanWeek.deleteMealError'))
    },
    [babyId, during, removeMeal],
  )
  // The filled plan takes the place of the raw one before known looks at the answer.
  return { plan: known({ ...answer, currentData: plan }), contents, changing, add, remove }
}
