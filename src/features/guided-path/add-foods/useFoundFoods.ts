import { useCallback, useEffect, useMemo } from 'react'
import { handleFoodSearch, selectFoodSearch } from '@/common/skill-choice'
import type { FoodHit, FoodsAndSeries } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { type AllergenKnowledge, mayBeOffered } from '@/model/path'
import { isFoundBy } from '@/model/texts'
import { optionOfHit } from './foodOptions'

const idsOfOffer = (offer: FoodsAndSeries | undefined) =>
  new Set([...(offer?.recommendedFoods ?? []), ...(offer?.similarFoodOptions ?? [])].map(({ sys }) => sys.id))

/**
 * The foods that a term finds, page by page: none that the skill offers anyway, nor, without a term, any that the baby
 * reacts to.
 */
export function useFoundFoods(
  term: string,
  offer: FoodsAndSeries | undefined,
  knowledge: AllergenKnowledge | undefined,
) {
  const dispatch = useAppDispatch()
  const { results, foundTerm, currentPage, hasMore, failedPage, isSearching } = useAppSelector(selectFoodSearch)
  const isAnswered = foundTerm === term
  const hasFailed = failedPage !== undefined

  const search = useCallback((page: number) => dispatch(handleFoodSearch({ term, page })), [dispatch, term])
  useEffect(() => {
    search(0)
  }, [search])

  const found = useMemo(() => {
    const offered = idsOfOffer(offer)
    // Until the answer to the last letter has come, those found before it that match it too.
    const matches = ({ document }: FoodHit) => isAnswered || isFoundBy(document.title, term)
    return results.filter((hit) => {
      if (!hit.document.id || offered.has(hit.document.id) || !matches(hit)) return false
      return Boolean(term.trim()) || !knowledge || mayBeOffered(optionOfHit(hit), knowledge)
    })
  }, [results, isAnswered, term, offer, knowledge])

  return {
    foods: useMemo(() => found.map(optionOfHit), [found]),
    /** The others can't get into a plan. */
    withMeals: useMemo(
      () => new Set(found.flatMap(({ document }) => (document.relatedRecipesCount ? document.id : []))),
      [found],
    ),
    isSearching,
    hasFailed,
    searchAgain: useCallback(() => search(failedPage ?? 0), [search, failedPage]),
    searchFurther: useCallback(() => {
      // Its end stays in sight: the list would ask for a page that fails again and again.
      if (!isSearching && !hasFailed && isAnswered && hasMore) search(currentPage + 1)
    }, [isSearching, hasFailed, isAnswered, hasMore, search, currentPage]),
  }
}
