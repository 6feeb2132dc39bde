/*
 * Gives IdeasLists its rows: a heading with a swiped row of cards. The marks for the cards are
 * worked out once over the meals of all lists, then passed to each row through marksOf. A refresh
 * also asks the header to empty its search field, by a flag in the store.
 */
import { useCallback, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { MealsNotKnown, useMealMarks } from '@/common/recipes'
import { useRecipesScroll } from '@/core/navigation'
import { type RecipeIdeasList, useGetIdeasListsQuery } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { aeroTheme, Text } from '@/ui'
import { setShouldClearSearch } from '../state'
import { IdeasLists } from './IdeasLists'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { RecipeRow } from './RecipeRow'
import { useFavouriteHearts } from './useFavouriteHearts'

export function MealsInternalTabIdeasV3() {
  const dispatch = useAppDispatch()
  // The same query without arguments as in IdeasLists, so both read one cached answer.
  const lists = useGetIdeasListsQuery().currentData?.recipes
  // The inner useMemo keeps the flattened array the same between draws. A meal that stands in two
  // lists is in it twice.
  const { marksOf, contents } = useMealMarks(useMemo(() => lists?.flatMap(({ recipesList }) => recipesList), [lists]))
  const toggleFavourite = useFavouriteHearts('meals-ideas')
  // Unlike the other lists of meals, this one lets the header give way whatever its length.
  const onScroll = useCollapsingHeader(useMealsTabV3Context(), useRecipesScroll().scrollY, true)
  // Changes with marksOf, so that rows are drawn again once the marks do. A list without a name
  // gets no heading.
  const renderList = useCallback(
    ({ name, recipesList }: RecipeIdeasList) => (
      <View style={styles.row}>
        {name ? <Text accessibilityRole="header" text={name} style={styles.name} /> : null}
        <RecipeRow recipes={recipesList} marksOf={marksOf} toggleFavourite={toggleFavourite} />
      </View>
    ),
    [marksOf, toggleFavourite],
  )
  return (
    <IdeasLists
      renderList={renderList}
      onScroll={onScroll}
      onRefresh={() => void dispatch(setShouldClearSearch(true))}
      note={<MealsNotKnown contents={contents} />}
    />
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
