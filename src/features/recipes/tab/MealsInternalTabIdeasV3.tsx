import { StyleSheet, View } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { useRecipesScroll } from '@/core/navigation'
import type { RecipeIdeasList } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { aeroTheme, Text } from '@/ui'
import { setShouldClearSearch } from '../state'
import { IdeasLists } from './IdeasLists'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { RecipeRow } from './RecipeRow'
import { useFavouriteHearts } from './useFavouriteHearts'

const renderList = (list: RecipeIdeasList) => <IdeasList {...list} />

export function MealsInternalTabIdeasV3() {
  const dispatch = useAppDispatch()
  const onScroll = useCollapsingHeader(useMealsTabV3Context(), useRecipesScroll().scrollY, true)
  return (
    <IdeasLists
      renderList={renderList}
      onScroll={onScroll}
      onRefresh={() => void dispatch(setShouldClearSearch(true))}
    />
  )
}

function IdeasList({ name, recipesList }: RecipeIdeasList) {
  return (
    <View style={styles.row}>
      {name ? <Text accessibilityRole="header" text={name} style={styles.name} /> : null}
      <RecipeRow recipes={recipesList} toggleFavourite={useFavouriteHearts('meals-ideas')} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { paddingBottom: 16 },
  name: {
    ...text.semibold['2xl'],
    paddingTop: 8,
    paddingBottom: 16,
    paddingHorizontal: 16,
    color: colors.brandPrimary,
  },
})
