/*
 * Shows the active baby's bookmarked foods and meals as two rows of cards, each card with a way to
 * delete its bookmark. Two queries decide what is seen: a failure of either comes first, then
 * loading, and the cards or the empty text follow once both are known. The ids are turned into
 * foods and meals by lookups made beforehand. Deleting only sends a mutation; no list is changed
 * here.
 */
import { useScrollToTop } from '@react-navigation/native'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { useMemo, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { tellIfRefused } from '@/common/tellIfRefused'
import {
  known,
  useDeleteBookmarkMutation,
  useGetBookmarksForBabyQuery,
  useGetProgressQuery,
  useGetRecipeBookmarksForBabyQuery,
  useUpdateRecipeBookmarkMutation,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { Loading, LoadingFailed } from '@/ui'
import { Carrot } from '../Carrot'
import { CardsRow, LoggedFoodCard, LoggedMealCard, useCardWidth } from '../shown/CardsRow'
import { useFoodsOf, useMealsOf } from '../shown/foods'
import { openFood, openMeal } from '../shown/open'
import { ListEmpty } from './ListEmpty'

/**
 * One shared array, so that foodIds keeps its identity while nothing is known and the memo that
 * depends on it is not computed again.
 */
const NONE: readonly string[] = []
/**
 * Ids serve as React keys, where a repeat would clash. A Set keeps the first of each in order: a,
 * b, a becomes a, b.
 */
const withoutRepeats = (ids: readonly string[]) => [...new Set(ids)]

/** The foods and meals to try later. */
export function TrackerBookmarksScreenV3() {
  const babyId = useAppSelector(selectActiveBabyId)
  const foods = known(useGetBookmarksForBabyQuery(babyId))
  const meals = known(useGetRecipeBookmarksForBabyQuery(babyId))
  // The screen does not wait for this. Until it arrives, isTried is undefined rather than false.
  const { currentData: progress } = useGetProgressQuery({ babyId })
  const [deleteBookmark] = useDeleteBookmarkMutation()
  const [updateRecipeBookmark] = useUpdateRecipeBookmarkMutation()
  const foodIds = foods.state === 'known' ? foods.data : NONE
  const mealIds = meals.state === 'known' ? meals.data : NONE
  // Memoised so that useFoodsOf is given the same array for as long as the ids stay the same.
  const foodOf = useFoodsOf(useMemo(() => withoutRepeats(foodIds).map((foodId) => ({ foodId })), [foodIds]))
  const mealOf = useMealsOf(mealIds)
  const width = useCardWidth()
  const list = useRef<ScrollView>(null)
  // Takes the list back to its top when the tab that is already open is pressed, in answer to the
  // tabPress event of the tab bar.
  useScrollToTop(list)
  useLanguage()

  // The mutation does not throw when it fails but resolves to an object with an error, so the
  // error has to be looked at. The second argument carries the id, which keeps one food or meal
  // apart from another.
  const orTell = async (id: string, write: PromiseLike<{ error?: unknown }>) => {
    tellIfRefused(!(await write).error, `later ${id}`)
  }

  // flatMap drops the answers that did not fail and narrows the type, so retry is known to exist
  // on what remains.
  const failed = [foods, meals].flatMap((answer) => (answer.state === 'failed' ? answer : []))
  // Asks again only for what failed; a list that has arrived is left alone. As this precedes the
  // loading check, one failure is shown even while the other query is still running.
  if (failed.length > 0) return <LoadingFailed onRetry={() => Promise.all(failed.map(({ retry }) => retry()))} />
  if (foods.state === 'loading' || meals.state === 'loading') {
    return (
      <View style={styles.loading}>
        <Loading />
      </View>
    )
  }
  return (
    <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <AllergiesNotKnown />
      {foodIds.length > 0 && (
        <CardsRow Icon={Carrot} tx="tastara.tracker.sections.foods">
          {withoutRepeats(foodIds).map((foodId) => {
            const food = foodOf({ foodId })
            return (
              <LoggedFoodCard
                key={foodId}
                food={food}
                width={width}
                isTried={progress?.triedFoodIds?.includes(foodId)}
                onPress={() => openFood(food)}
                onDelete={() => orTell(foodId, deleteBookmark({ babyId, foodId, titleForAnalytics: food?.title }))}
              />
            )
          })}
        </CardsRow>
      )}
      {mealIds.length > 0 && (
        <CardsRow Icon={CookingPot} tx="tastara.tracker.sections.meals">
          {withoutRepeats(mealIds).map((recipeId) => (
            <LoggedMealCard
              key={recipeId}
              meal={mealOf(recipeId)}
              width={width}
              isTried={progress?.triedRecipeIds?.includes(recipeId)}
              onPress={() => openMeal(recipeId)}
              onDelete={() => orTell(recipeId, updateRecipeBookmark({ babyId, recipeId, isBookmark: false }))}
            />
          ))}
        </CardsRow>
      )}
      {foodIds.length + mealIds.length === 0 && (
        <ListEmpty
          texts={['tastara.tracker.bookmarksTab.emptyStateText', 'tastara.tracker.bookmarksTab.emptyStateDescription']}
        />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 24, paddingBottom: 96 },
  loading: { paddingTop: 64 },
})
