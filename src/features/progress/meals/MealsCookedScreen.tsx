import { useCallback, useMemo } from 'react'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { MealsNotKnown, useMealCards } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import { dataOf, known, type MealsTried, type TriedMeal, useGetMealsTriedQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergensOfMeal } from '@/model/allergens'
import { ListPage } from '../page/ListPage'
import { useWentWell } from '../page/useWentWell'
import { AeroMealsCookedCard } from './AeroMealsCookedCard'

const stagesOfMeals = ({ mealsByStages }: MealsTried) =>
  mealsByStages.map(({ title, recipes }) => ({ title, items: recipes }))

const idsOf = (meals: MealsTried | undefined) =>
  meals?.mealsByStages.flatMap(({ recipes }) => recipes.map(({ sys }) => sys.id)) ?? []

/** The meals that the baby has had, by the stages of the guided path. */
export function MealsCookedScreen() {
  const record = known(useGetMealsTriedQuery({ babyId: useAppSelector(selectActiveBabyId) }))
  const meals = dataOf(record)
  // The record names meals without what they contain.
  const { cardOf, contents } = useMealCards(useMemo(() => idsOf(meals), [meals]))
  const wentWell = useWentWell()

  const renderMeal = useCallback(
    ({ sys: { id }, title, featureImage }: TriedMeal) => {
      const url = featureImage?.image?.url
      const card = cardOf(id)
      const open = () =>
        navigate(Routes.recipes, {
          screen: Routes.recipeDetails,
          params: { id, title, image: { sizes: { lg: url, xl: url } } },
        })
      return (
        <AeroMealsCookedCard
          key={id}
          title={title}
          image={{ url, alt: title }}
          allergens={card?.allergens}
          wentWell={card !== undefined && wentWell(allergensOfMeal(card))}
          onPress={open}
        />
      )
    },
    [cardOf, wentWell],
  )

  return (
    <ListPage
      title="tastara.progress.mealsCookedScreen.title"
      emptyText="tastara.progress.mealsCookedScreen.emptyStateText"
      record={record}
      stagesOf={stagesOfMeals}
      renderItem={renderMeal}
    >
      <ReactionsNotKnown />
      <MealsNotKnown contents={contents} />
    </ListPage>
  )
}
