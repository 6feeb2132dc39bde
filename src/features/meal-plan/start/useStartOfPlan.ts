import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { partBeforeSending } from '@/common/reactions/beforeSending'
import { tellLeftOut } from '@/common/reactions/LeftOut'
import { useMadeMeals } from '@/common/skill-choice'
import { setCorrectLocaleString } from '@/content'
import { isLost, useAddMealsToPlanMutation, useLazyGetMealPlanQuery, useRemoveMealFromPlanMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { chosenMeal } from '@/model/allergens'
import { addDaysToDate } from '@/model/weeks'
import { CustomToast } from '@/ui'
import { mealsOn } from '../week/plannedDays'

type Entry = { recipeId: string; date: string }

const tell = (text: string) => CustomToast.show({ type: 'error', text1: text })

/**
 * Plans the meals of a new skill, one a day. A parent who comes back chooses anew, so what this visit has added is taken
 * out again; what stood there before stays.
 */
export function useStartOfPlan() {
  const babyId = useAppSelector(selectActiveBabyId)
  const { meals } = useMadeMeals()
  const locale = setCorrectLocaleString(useLanguage())
  const [askForPlan] = useLazyGetMealPlanQuery()
  const [addMeals] = useAddMealsToPlanMutation()
  const [removeMeal] = useRemoveMealFromPlanMutation()
  const [isRemoving, setRemoving] = useState(false)
  const added = useRef<readonly Entry[]>([])

  const takeBack = useCallback(async () => {
    const entries = added.current
    if (entries.length === 0) return
    added.current = []
    setRemoving(true)
    const answers = await Promise.all(entries.map((entry) => removeMeal({ babyId, mealToRemove: entry })))
    const left = entries.filter((_, index) => answers[index]?.error)
    added.current = [...added.current, ...left]
    if (left.length > 0) tell(translate('tastara.mealPlanWeek.deleteMealError'))
    setRemoving(false)
  }, [babyId, removeMeal])
  useFocusEffect(useCallback(() => void takeBack(), [takeBack]))

  /** Resolves to the planned days, or to nothing when that failed. */
  const plan = async (startDay: string): Promise<string[] | undefined> => {
    await takeBack()
    const { left, leftOut } = await partBeforeSending(babyId, meals.map(chosenMeal))
    tellLeftOut(leftOut)
    const entries = left.map(({ id }, index) => ({ recipeId: id, date: addDaysToDate(startDay, index) }))
    if (entries.length === 0) return []
    const before = await askForPlan({ babyId, locale })
    const { error } = before.error ? before : await addMeals({ babyId, newMeals: entries })
    // Where the answer got lost the meals may have arrived all the same.
    if (!before.error && (!error || isLost(error))) {
      added.current = entries.filter(({ recipeId, date }) =>
        mealsOn(before.data, date).every(({ sys }) => sys.id !== recipeId),
      )
    }
    if (error) {
      tell(translate('library.errorTitle'))
      return undefined
    }
    return entries.map(({ date }) => date)
  }
  return { isRemoving, takeBack, plan }
}
