import { navigate, Routes } from '@/core/navigation'
import { known, type MealsTried, type TriedMeal, useGetMealsTriedQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { ListPage } from '../page/ListPage'
import { AeroMealsCookedCard } from './AeroMealsCookedCard'

const stagesOfMeals = ({ mealsByStages }: MealsTried) =>
  mealsByStages.map(({ title, recipes }) => ({ title, items: recipes }))

function renderMeal({ sys: { id }, title, featureImage }: TriedMeal) {
  const url = featureImage?.image?.url
  const open = () =>
    navigate(Routes.recipes, {
      screen: Routes.recipeDetails,
      params: { id, title, image: { sizes: { lg: url, xl: url } } },
    })
  return <AeroMealsCookedCard key={id} title={title} image={{ url, alt: title }} onPress={open} />
}

/** The meals that the baby has had, by the stages of the guided path. */
export function MealsCookedScreen() {
  const mealsTried = useGetMealsTriedQuery({ babyId: useAppSelector(selectActiveBabyId) })
  return (
    <ListPage
      title="tastara.progress.mealsCookedScreen.title"
      emptyText="tastara.progress.mealsCookedScreen.emptyStateText"
      record={known(mealsTried)}
      stagesOf={stagesOfMeals}
      renderItem={renderMeal}
    />
  )
}
