/*
 * Requests meals for the chosen foods and shows a waiting view meanwhile. Once the meals and their
 * contents are there, keep filters them against the baby's reactions and writes them to the store,
 * from where ConfirmMealsScreen reads them. After a pause handOver puts that page in place of this
 * one. Should the screen still be up when GIVE_UP has passed, it reports an error and goes back.
 */
import { StackActions } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useBabyName } from '@/common/babies'
import { selectReactions } from '@/common/reactions/answer'
import { useMealContents } from '@/common/recipes'
import { selectChoice, setMealsWithMetadata } from '@/common/skill-choice'
import { Routes, type ScreenParams, useNavigation, useParams } from '@/core/navigation'
import { type Meals, type MealsRecipe, useGetMealsQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { mealHolds } from '@/model/allergens'
import { ErrorHandler } from '@/ui'
import { useVisit } from '../useVisit'
import { WaitingView } from '../WaitingView'

/** Long enough to read what is going on. */
const HAND_OVER = 1500
const GIVE_UP = 10_000

/**
 * One array for all renders, so that useMealContents doesn't get a new one each time while there
 * are no meals.
 */
const NO_MEALS: MealsRecipe[] = []

/** Waits for the meals that the service makes of the chosen foods. */
export function GeneratingMealsScreen() {
  const { skillId, mode, isEditMode } = useParams(Routes.generatingMeals)
  // As the parent left it: the page of foods below goes on choosing for them.
  const [choice] = useState(() => selectChoice(store.getState()))
  const { selectedFoods, selectedAllergenFoods, rotatingAllergensSeriesId } = choice
  const babyId = useAppSelector(selectActiveBabyId)
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isOfVisit = useVisit()
  const babyName = useBabyName()
  useLanguage()

  // Splits the foods for the two fields of the request: a and b marked true and c marked false
  // give [a, b] and [c].
  const idsOf = (isFromSkill: boolean) =>
    selectedFoods.filter((food) => food.isFromSkill === isFromSkill).map(({ sys }) => sys.id)
  const answer = useGetMealsQuery(
    {
      babyId,
      skillId,
      foodIds: idsOf(true),
      noSkillFoodIds: idsOf(false),
      seriesIdAllergensRotation: [...rotatingAllergensSeriesId],
      seriesId: selectedAllergenFoods[0]?.serieId,
    },
    {
      refetchOnMountOrArgChange: true,
      skip: !skillId || selectedFoods.length + selectedAllergenFoods.length === 0,
    },
  )
  const meals = isOfVisit(answer) ? answer.currentData : undefined
  const { fill, contents } = useMealContents(meals?.recipes ?? NO_MEALS)
  // Any state but 'loading' lets the meals through, so contents that couldn't be loaded don't hold
  // them back.
  const made = contents.state === 'loading' ? undefined : meals

  // Replaces the waiting page instead of lying on top of it, so that going back from the meals
  // leads to the foods and not to another wait.
  const handOver = useEffectEvent((allergenName?: string) => {
    const params: ScreenParams['confirmMeals'] = { mode, skillId, allergenName, isEditMode }
    navigation.dispatch(StackActions.replace(Routes.confirmMeals, params))
  })
  const keep = useEffectEvent((made: Meals, allergenOfSerie?: string) => {
    const { avoided } = selectReactions(store.getState(), babyId)
    const all = made.recipes.map(fill)
    // The service goes on proposing what the baby has reacted to. The parent never saw it, so nobody has to name it. What
    // may hold anything is named among what is left out.
    const harmless = all.filter((meal) => !meal.allergens || !mealHolds(meal, avoided))
    // Of three meals with one to avoid, two are kept. If all three are to be avoided, all three
    // are kept, because an empty list would leave the next page nothing to name as left out.
    const recipes = harmless.length > 0 ? harmless : all
    // The choice is stored beside the meals, as the one in the store may have changed since the
    // request.
    dispatch(setMealsWithMetadata({ ...made, recipes, madeOf: { ...choice, allergenOfSerie } }))
  })
  useEffect(() => {
    if (!made) return
    const allergenOfSerie = made.series?.[0]?.allergen
    // The meals must be in the store before the next page mounts and reads them. Leaving during
    // the pause clears the timer, so nothing is opened afterwards.
    keep(made, allergenOfSerie)
    const timer = setTimeout(() => handOver(allergenOfSerie), HAND_OVER)
    return () => clearTimeout(timer)
  }, [made])

  // As an effect event it reads the error of the latest render when the timer fires, not the one
  // from mounting.
  const giveUp = useEffectEvent(() => {
    ErrorHandler({
      text1: translate('error.unableToGenerateMeals'),
      text2: translate('error.PleaseTryAgainOrEmailForSupport'),
      error: answer.error,
    })
    navigation.goBack()
  })
  useEffect(() => {
    const timer = setTimeout(giveUp, GIVE_UP)
    return () => clearTimeout(timer)
  }, [])

  return <WaitingView isLarge text={translate('tastara.generatingMeals', { babyName })} />
}
