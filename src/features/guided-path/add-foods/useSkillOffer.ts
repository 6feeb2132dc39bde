/*
 * Gathers the foods on offer for a baby and a skill, and keeps the stored choice in line with
 * them. Three queries and the allergen knowledge are combined into one offer; once all three pass
 * the visit check, settleChoice fits the choice to it and the result goes back to the store. The
 * caller gets the foods, the knowledge and two states of readiness: one for choosing an allergen,
 * one for the whole choice.
 */
import { useEffect, useLayoutEffect, useMemo } from 'react'
import { tellLeftOut } from '@/common/reactions/LeftOut'
import { beginChoice, selectChoice, setChoice } from '@/common/skill-choice'
import { Routes, useNavigation } from '@/core/navigation'
import {
  known,
  type SkillFoodOption,
  useGetBabyQuery,
  useGetCurrentSkillsQuery,
  useGetFoodsAndSeriesQuery,
} from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { mayBeOffered, type Offer, settleChoice } from '@/model/path'
import { CustomToast } from '@/ui'
import { useVisit } from '../useVisit'
import { byNovelty } from './byNovelty'
import { optionOfSerie } from './foodOptions'
import { useAllergenKnowledge } from './useAllergenKnowledge'

const onEveryVisit = { refetchOnMountOrArgChange: true }

type OfSkill = { babyId: string; skillId: string }

/** What is on offer for a skill. As long as the parent hasn't chosen, we choose for them. */
export function useSkillOffer({ babyId, skillId }: OfSkill) {
  const dispatch = useAppDispatch()
  const { getState } = useNavigation()
  const isOfVisit = useVisit()
  const foods = useGetFoodsAndSeriesQuery({ babyId, skillId }, onEveryVisit)
  const baby = useGetBabyQuery(babyId, onEveryVisit)
  const current = useGetCurrentSkillsQuery({ babyId }, onEveryVisit)
  const { knowledge, needs } = useAllergenKnowledge(babyId)

  const { currentData: answer } = foods
  const currentFoods = current.currentData?.activeSkills.find((skill) => skill.skillId === skillId)?.foods
  // Stays undefined until both the foods and the knowledge are there, which also holds back the
  // settling below.
  const offer = useMemo((): Offer<SkillFoodOption> | undefined => {
    if (!answer || !knowledge) return undefined
    const running = knowledge.series.find(({ sys }) => sys.id === answer.seriesId)
    return {
      recommended: answer.recommendedFoods,
      similar: answer.similarFoodOptions,
      newAllergenFoods: byNovelty(answer.newAllergenFoods, knowledge),
      ofRunningSerie: running && optionOfSerie(running),
      currentFoodIds: currentFoods?.map(({ id }) => id) ?? [],
    }
  }, [answer, currentFoods, knowledge])

  // Layout effects run before the ordinary effects of the same commit, so the choice is begun for
  // this baby and skill before the effect below can settle it.
  useLayoutEffect(() => {
    dispatch(beginChoice({ babyId, skillId }))
  }, [dispatch, babyId, skillId])

  const choice = useAppSelector(selectChoice)
  // The store may still hold the choice made for another skill; settling that against this offer
  // would mix the two.
  const isOwnChoice = useAppSelector(
    ({ stages: { chosenFor } }) => chosenFor?.babyId === babyId && chosenFor.skillId === skillId,
  )
  const answers = [foods, baby, current]
  const isUpToDate = answers.every(isOfVisit)
  useEffect(() => {
    if (!isUpToDate || !isOwnChoice || !offer || !knowledge) return
    const settled = settleChoice(choice, offer, knowledge)
    // The effect depends on choice, so settleChoice has to return the same object when nothing
    // changes; a new one each time would be stored and start the effect again.
    if (settled === choice) return
    dispatch(setChoice(settled))
    // The page of the meals says so itself.
    if (getState()?.routes.at(-1)?.name === Routes.confirmMeals) return
    // Taken from the choice before settling, which still has the foods that were dropped. Foods
    // dropped for another reason than mayBeOffered aren't told of.
    const chosen = [...choice.selectedAllergenFoods, ...choice.selectedFoods]
    tellLeftOut(chosen.filter((food) => !mayBeOffered(food, knowledge)))
  }, [dispatch, getState, isUpToDate, isOwnChoice, choice, offer, knowledge])

  const broken = foods.error ? 'foods and series' : current.error ? 'current data' : ''
  useEffect(() => {
    if (broken) CustomToast.show({ type: 'error', text1: `Error fetching ${broken}.` })
  }, [broken])

  // If the foods failed and the baby loaded, the retry asks for the foods alone. A refusal
  // outranks loading in needs.
  const refused = answers.filter((answer) => answer.error && !isOfVisit(answer))
  const refusal = { state: 'failed' as const, retry: () => Promise.all(refused.map(({ refetch }) => refetch())) }
  return {
    /** An earlier answer shows only when there is no newer one to be had: the page is not to change under a finger. */
    foods: isOfVisit(foods) || foods.error ? known(foods) : ({ state: 'loading' } as const),
    knowledge,
    /** What an allergen can't be chosen without. */
    reactions: needs,
    /** All that the choice waits for. */
    needs: refused.length > 0 ? refusal : isUpToDate ? needs : ({ state: 'loading' } as const),
    isEditMode: Boolean(currentFoods?.length),
  }
}
