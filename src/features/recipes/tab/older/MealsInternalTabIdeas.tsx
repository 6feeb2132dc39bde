/*
 * Draws lists of ideas, with a heading over the recipes where a list has a name. `IdeasLists` gets
 * the renderer and the scroll handler that is tied to the shared header.
 */
import { type ReactElement, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedHeader } from '@/common/collapsingHeader'
import { RecipesIdeasList } from '@/common/recipes'
import { TourStep } from '@/common/tours'
import { useRecipesScroll } from '@/core/navigation'
import type { RecipeIdeasList } from '@/core/rest'
import { Text, tw } from '@/ui'
import { IdeasLists } from '../IdeasLists'

type IdeasList = RecipeIdeasList & { isFirst: boolean }

/**
 * Given to the first list alone. It is step 2 of 3: the other two steps sit on pills in
 * `MealsTabHeader`, so the numbers in both places have to fit together.
 */
const inTour = (tile: ReactElement) => (
  <TourStep step={2} total={3} text="walkthrough.meals.fav" placement="top" style={styles.tile}>
    {tile}
  </TourStep>
)

export function MealsInternalTabIdeas() {
  const onScroll = useSharedHeader(useRecipesScroll().scrollY)
  // Uses just its argument and values of the module, so the dependencies are empty and the
  // renderer stays the same.
  const renderList = useCallback(
    ({ name, recipesList, isFirst }: IdeasList) => (
      <View style={styles.list}>
        {name ? (
          <Text
            accessibilityRole="header"
            text={name}
            style={[tw('font-sofia-bold text-xl text-primary'), styles.name]}
          />
        ) : null}
        <RecipesIdeasList recipes={recipesList} wrapFirst={isFirst ? inTour : undefined} />
      </View>
    ),
    [],
  )
  return <IdeasLists renderList={renderList} onScroll={onScroll} />
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  tile: { alignSelf: 'flex-start' },
  name: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
})
