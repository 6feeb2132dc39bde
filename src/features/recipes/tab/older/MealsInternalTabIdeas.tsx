import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedHeader } from '@/common/collapsingHeader'
import { RecipesIdeasList } from '@/common/recipes'
import { useRecipesScroll } from '@/core/navigation'
import type { RecipeIdeasList } from '@/core/rest'
import { Text, tw } from '@/ui'
import { IdeasLists } from '../IdeasLists'
import { TourStep } from './TourStep'

type IdeasList = RecipeIdeasList & { isFirst: boolean }

export function MealsInternalTabIdeas() {
  const onScroll = useSharedHeader(useRecipesScroll().scrollY)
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
        <RecipesIdeasList
          recipes={recipesList}
          wrapFirst={isFirst ? (tile) => <TourStep step={2}>{tile}</TourStep> : undefined}
        />
      </View>
    ),
    [],
  )
  return <IdeasLists renderList={renderList} onScroll={onScroll} />
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  name: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
})
