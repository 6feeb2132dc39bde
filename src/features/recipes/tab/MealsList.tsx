/*
 * Draws recipes as a scrolling column of cards, below the notes on allergies and on meals whose
 * contents are not known. The marks are worked out here for the whole list; hearts, taps, scroll
 * reports and refreshing are left to the caller.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { MealsNotKnown, useMealMarks } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { Rows, type RowsHandle, type ScrollReport } from '@/ui'
import { RecipeItem } from './RecipeItem'

interface MealsListProps {
  recipes: readonly RecipeCard[]
  /**
   * Callers should keep this and onPress the same between draws, since a new function makes a new
   * renderRow.
   */
  toggleFavourite: (recipe: RecipeCard, isFavourite: boolean) => void
  onPress: (recipe: RecipeCard) => void
  onScroll: (report: ScrollReport) => void
  refresh: { isRefreshing: boolean; onRefresh: () => void }
}

/** Meals one below the other. */
export function MealsList({ recipes, toggleFavourite, onPress, onScroll, refresh }: MealsListProps) {
  // Shared by two users: Rows fills it, and useScrollToTop scrolls it when the active tab is
  // tapped again.
  const list = useRef<RowsHandle>(null)
  useScrollToTop(list)
  const { marksOf, contents } = useMealMarks(recipes)
  // Rows wants an id and a kind, so the recipe is wrapped whole and reaches onPress's card as the
  // same object.
  const rows = useMemo(() => recipes.map((recipe) => ({ id: recipe.id, kind: 'meal', recipe })), [recipes])
  const renderRow = useCallback(
    ({ recipe }: (typeof rows)[number]) => (
      <View style={styles.row}>
        <RecipeItem recipe={recipe} {...marksOf(recipe)} toggleFavourite={toggleFavourite} onPress={onPress} />
      </View>
    ),
    [marksOf, toggleFavourite, onPress],
  )
  return (
    <>
      <AllergiesNotKnown />
      <MealsNotKnown contents={contents} />
      <Rows
        ref={list}
        rows={rows}
        renderRow={renderRow}
        onScroll={onScroll}
        refresh={refresh}
        contentContainerStyle={styles.list}
      />
    </>
  )
}

const styles = StyleSheet.create({
  list: { paddingTop: 8, paddingHorizontal: 16 },
  row: { paddingBottom: 16 },
})
