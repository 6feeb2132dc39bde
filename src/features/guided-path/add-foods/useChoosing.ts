/*
 * Turns a press on a food into one of three results: a change of the stored choice, a toast that
 * refuses, or a question for the caller to show. The verdict comes from tapOnFood or
 * tapOnAllergen, which get the facts gathered here, and a switch carries it out. The stored
 * selection is read at the moment of the press, not at the last render. One question is held at a
 * time, and closeQuestion empties it.
 */
import { useCallback, useState } from 'react'
import { serieOfAllergen } from '@/common/path'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { useOpenReactions } from '@/common/reactions/open/useOpenReactions'
import type { SkillFoodOption } from '@/core/rest'
import { areHighRiskFoodsKnown, selectActiveBabyId, selectHighRiskFoodsIds, store, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { OpenReaction } from '@/model/allergens'
import { allergyIn, tapOnAllergen, tapOnFood } from '@/model/path'
import { CustomToast } from '@/ui'
import type { Retry } from '../allergens/RetryAllergenSheet'
import { addFood, chooseAllergen, removeFood } from './choosing'
import { smallPicture } from './foodOptions'
import type { PathKnowledge } from './useAllergenKnowledge'

/** What is asked or told before a food gets into the choice. */
export type Question =
  | { kind: 'newAllergen'; food: SkillFoodOption }
  | { kind: 'stop'; running: SkillFoodOption; next: SkillFoodOption }
  | { kind: 'retry'; retry: Retry }
  | { kind: 'highRisk' | 'noMeals' }

interface Choosing {
  knowledge: PathKnowledge | undefined
  /** The skill has a series already. */
  hasSerie: boolean
  /** Foods of the database, unlike those on offer for the skill, may be dangerous or taken up again. */
  isSearch?: boolean
}

const refuse = (reason: 'tastara.addFoodsExploreMore.reportedAllergen' | 'tastara.addFoods.notKnown') =>
  CustomToast.show({ type: 'error', text1: translate(reason) })

/** One in a log that isn't stored yet can't be asked about: the parent is writing of it. */
const askOrRefuse = (reactions: readonly OpenReaction[] = []) =>
  reactions.length > 0
    ? askAboutReactions(selectActiveBabyId(store.getState()), reactions)
    : refuse('tastara.addFoods.notKnown')

/**
 * Compares ids, because the same food may come as another object from the search or from the
 * store.
 */
const isAmong = (foods: readonly SkillFoodOption[], food: SkillFoodOption) =>
  foods.some(({ sys }) => sys.id === food.sys.id)

/** What pressing the foods on offer does. */
export function useChoosing({ knowledge, hasSerie, isSearch = false }: Choosing) {
  const [question, setQuestion] = useState<Question>()
  const highRisk = useAppSelector(selectHighRiskFoodsIds)
  const isRiskKnown = useAppSelector(areHighRiskFoodsKnown)
  const reactions = useOpenReactions()

  // Off the search nothing counts as dangerous. In the search, an unloaded list gives 'notKnown'
  // rather than no danger, since an empty list would otherwise let a risky food through.
  const dangerOf = useCallback(
    ({ sys }: SkillFoodOption) => {
      if (!isSearch) return undefined
      if (!isRiskKnown) return 'notKnown'
      return highRisk.includes(sys.id) ? 'highRisk' : undefined
    },
    [isSearch, isRiskKnown, highRisk],
  )

  const pressFood = useCallback(
    (food: SkillFoodOption, hasMeals = true) => {
      const answer = tapOnFood(food, {
        isChosen: isAmong(store.getState().stages.selectedFoods, food),
        danger: dangerOf(food),
        hasMeals,
        knowledge,
      })
      switch (answer) {
        case 'add':
          return addFood(food)
        case 'remove':
          return removeFood(food)
        case 'ask':
          return setQuestion({ kind: 'newAllergen', food })
        case 'notKnown':
          return refuse('tastara.addFoods.notKnown')
        case 'allergic': {
          // A retry is offered only in the search and only for an allergen that has a series to
          // introduce it by; everything else is refused with a toast.
          const allergen = isSearch && knowledge && allergyIn(food, knowledge)
          if (!allergen || !serieOfAllergen(knowledge.series, allergen))
            return refuse('tastara.addFoodsExploreMore.reportedAllergen')
          // Progress of 'reported' gives false here; 'done' or no progress at all gives true.
          const isDeclared = knowledge.progress[allergen] !== 'reported'
          const shown = { title: food.title, picture: smallPicture(food) }
          return setQuestion({ kind: 'retry', retry: { allergen, isReported: true, isDeclared, food: shown } })
        }
        case 'suspect':
          return askOrRefuse(reactions)
        // The answers left over serve as the kind of the question, so a new answer of tapOnFood
        // needs its own case or a matching kind in Question.
        default:
          return setQuestion({ kind: answer })
      }
    },
    [dangerOf, isSearch, knowledge, reactions],
  )

  const pressAllergen = useCallback(
    (food: SkillFoodOption) => {
      // Just the first allergen food counts as the running one; with an empty selection it is
      // undefined and nothing can be chosen or replaced.
      const [running] = store.getState().stages.selectedAllergenFoods
      const isChosen = running?.sys.id === food.sys.id
      // Replacing needs both a series on the skill and a running food. With hasSerie true but no
      // allergen selected, isReplacing is false.
      const answer = tapOnAllergen(food, {
        isChosen,
        danger: dangerOf(food),
        isReplacing: hasSerie && running !== undefined,
        knowledge,
      })
      switch (answer) {
        case 'choose':
          return chooseAllergen(food)
        case 'remove':
          return removeFood(food)
        case 'stop':
          return running && setQuestion({ kind: 'stop', running, next: food })
        case 'highRisk':
          return setQuestion({ kind: 'highRisk' })
        case 'suspect':
          return askOrRefuse(reactions)
        // What is neither handled above nor 'notKnown' gets the message of a reported allergen.
        default:
          return refuse(
            answer === 'notKnown' ? 'tastara.addFoods.notKnown' : 'tastara.addFoodsExploreMore.reportedAllergen',
          )
      }
    },
    [hasSerie, dangerOf, knowledge, reactions],
  )

  return { pressFood, pressAllergen, question, closeQuestion: useCallback(() => setQuestion(undefined), []) }
}
