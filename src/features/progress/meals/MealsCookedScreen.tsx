/*
 * Lists the cooked meals by stage and joins three sources for each card: the record of meals, the
 * contents of those meals, and the baby's reactions. The record's ids drive the lookup of
 * contents, and `renderMeal` then combines the results. `ListPage` takes care of the search, the
 * loading and failed states, and the grouping.
 */
import { useCallback, useMemo } from 'react'
import { useReactionMarks } from '@/common/babies'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { MealsNotKnown, useMealCards } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import { dataOf, known, type MealsTried, type TriedMeal, useGetMealsTriedQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergensOfMeal } from '@/model/allergens'
import { AeroMealCard } from '@/ui'
import { ListPage } from '../page/ListPage'
import { useWentWell } from '../page/useWentWell'
import { AeroMealsCookedCard } from './AeroMealsCookedCard'

/**
 * Kept outside the component so that its identity stays the same between renders; `List` memoizes
 * the stages by it.
 */
const stagesOfMeals = ({ mealsByStages }: MealsTried) =>
  mealsByStages.map(({ title, recipes }) => ({ title, items: recipes }))

/**
 * Gives an empty list as long as there is no record, so the hook that takes the ids can run on
 * each render.
 */
const idsOf = (meals: MealsTried | undefined) =>
  meals?.mealsByStages.flatMap(({ recipes }) => recipes.map(({ sys }) => sys.id)) ?? []

/** The meals that the baby has had, by the stages of the guided path. */
export function MealsCookedScreen() {
  const record = known(useGetMealsTriedQuery({ babyId: useAppSelector(selectActiveBabyId) }))
  const meals = dataOf(record)
  // The record names meals without what they contain.
  const { cardOf, contents } = useMealCards(useMemo(() => idsOf(meals), [meals]))
  const wentWell = useWentWell()
  const { markOfMeal } = useReactionMarks()

  // A meal without a card yet has undefined allergens, which `AeroMealsCookedCard` accepts as not
  // known.
  const renderMeal = useCallback(
    ({ sys: { id }, title, featureImage }: TriedMeal, isFound: boolean) => {
      const url = featureImage?.image?.url
      const card = cardOf(id)
      const allergens = card?.allergens
      const isFine = wentWell(allergensOfMeal(card))
      const open = () =>
        navigate(Routes.recipes, {
          screen: Routes.recipeDetails,
          params: { id, title, image: { sizes: { lg: url, xl: url } } },
        })
      // `isFound` is true during a search, which swaps the large card for `AeroMealCard`. Both
      // open the same recipe and share the verdict in `isFine`.
      return isFound ? (
        <AeroMealCard
          key={id}
          src={url}
          title={title}
          isTried={isFine}
          reaction={markOfMeal({ allergens })}
          onPress={open}
        />
      ) : (
        <AeroMealsCookedCard
          key={id}
          title={title}
          image={{ url, alt: title }}
          allergens={allergens}
          wentWell={isFine}
          onPress={open}
        />
      )
    },
    [cardOf, wentWell, markOfMeal],
  )

  return (
    <ListPage
      title="tastara.progress.mealsCookedScreen.title"
      emptyText="tastara.progress.mealsCookedScreen.emptyStateText"
      record={record}
      stagesOf={stagesOfMeals}
      renderItem={renderMeal}
      isOneColumn
    >
      <ReactionsNotKnown />
      <MealsNotKnown contents={contents} />
    </ListPage>
  )
}
