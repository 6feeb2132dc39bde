/*
 * Shows the meals that the shared meal search has found, each with the reaction marked for it. The
 * answer feeds three things: the report of viewed meals, the lookup of marks, and the grid of
 * ResultsPage. Removing a chip searches again with the same term and the filters that are left.
 */
import { useCallback, useEffect } from 'react'
import { AllergiesNotKnown } from '@/common/babies'
import { MealsNotKnown, useMealMarks } from '@/common/recipes'
import { exploreMealsSearch, type RecipeSearchFilters, useSearchList } from '@/content'
import { navigate } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { FoundMeal } from '../found/cards'
import { openMeal, reportViews } from '../found/open'
import { chipsOf } from './chips'
import { ResultsPage, useCardWidth } from './ResultsPage'

const { handleSearch, selectSearch } = exploreMealsSearch

/**
 * One shared empty list, so that useMealMarks gets the same object on every draw while no answer
 * is known; a new [] each time would look like a changed list.
 */
const NONE: readonly RecipeCard[] = []
/**
 * Sets which filters get a chip and in what order.
 */
const FILTERS = ['age', 'skill_level', 'category', 'diet_type', 'ex_allergens', 'meal'] as const

export function ExploreMealsResults() {
  const dispatch = useAppDispatch()
  const { term, filters } = useAppSelector(selectSearch)
  const list = useSearchList(exploreMealsSearch)
  const width = useCardWidth()
  const found = list.state === 'known' ? list.data : undefined
  const meals = found?.results ?? NONE
  // marksOf gives the reaction for a card, and contents goes to the note above the grid.
  const { marksOf, contents } = useMealMarks(meals)
  useEffect(() => {
    if (found) reportViews(found, found.results, 'Meals Viewed')
  }, [found])
  // marksOf is among the dependencies because ResultsPage draws cards again only for another
  // function; without it a changed reaction wouldn't show.
  const renderCard = useCallback(
    (meal: RecipeCard) => (
      <FoundMeal
        meal={meal}
        width={width}
        reaction={marksOf(meal).reaction}
        onPress={() => found && openMeal(meal, found, found.results.indexOf(meal))}
      />
    ),
    [width, marksOf, found],
  )
  return (
    <ResultsPage
      title={translate('explore.meals')}
      list={list}
      cards={meals}
      renderCard={renderCard}
      chips={chipsOf<RecipeSearchFilters>(filters, FILTERS)}
      onFilter={(left) => void dispatch(handleSearch({ term, filters: left }))}
      onFiltersPress={() => navigate('RecipesFilterModal', { isExploreTab: true })}
      note={
        <>
          <AllergiesNotKnown />
          <MealsNotKnown contents={contents} />
        </>
      }
    />
  )
}
