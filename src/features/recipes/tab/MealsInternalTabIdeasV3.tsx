import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { MealsStrip, useMealMarks } from '@/common/recipes'
import { useRecipesScroll } from '@/core/navigation'
import { known, type RecipeIdeasList, useGetIdeasListsQuery } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { aeroTheme, EmptyState, LoadingFailed, Rows, type RowsHandle, Text, useBusy } from '@/ui'
import { setShouldClearSearch } from '../state'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { openRecipe } from './openRecipe'
import { PlaceholderStrips } from './PlaceholderStrips'
import { RecipeItem } from './RecipeItem'
import { useFavouriteHearts } from './useFavouriteHearts'

/** What to cook tonight, in rows that editors put together. */
export function MealsInternalTabIdeasV3() {
  const dispatch = useAppDispatch()
  const answer = useGetIdeasListsQuery()
  const ideas = known(answer)
  const { marksOf, allergies } = useMealMarks()
  const toggleFavourite = useFavouriteHearts('meals-ideas')
  const onScroll = useCollapsingHeader(useMealsTabV3Context(), useRecipesScroll().scrollY, true)
  const list = useRef<RowsHandle>(null)
  useScrollToTop(list)

  const [isRefreshing, refresh] = useBusy(() => {
    dispatch(setShouldClearSearch(true))
    return answer.refetch()
  })

  const lists = ideas.state === 'known' ? ideas.data.recipes : undefined
  const rows = useMemo(() => lists?.map((row) => ({ ...row, kind: 'strip' })) ?? [], [lists])
  const renderRow = useCallback(
    ({ name, recipesList }: RecipeIdeasList) => (
      <View style={styles.row}>
        {name ? <Text accessibilityRole="header" text={name} style={styles.name} /> : null}
        <MealsStrip
          recipes={recipesList}
          renderItem={(recipe) => (
            <RecipeItem
              size="sm"
              recipe={recipe}
              {...marksOf(recipe)}
              toggleFavourite={toggleFavourite}
              onPress={openRecipe}
            />
          )}
        />
      </View>
    ),
    [marksOf, toggleFavourite],
  )

  if (ideas.state === 'failed') return <LoadingFailed onRetry={refresh} />
  if (ideas.state === 'loading') return <PlaceholderStrips />
  if (rows.length === 0) {
    return (
      <EmptyState
        titleTx="common.noRecipeItem"
        subTitleTx="common.changeThat"
        ctaTx="common.reload"
        onCtaPress={refresh}
        isCtaBusy={isRefreshing}
      />
    )
  }
  return (
    <>
      <AllergiesNotKnown allergies={allergies} />
      <Rows
        ref={list}
        rows={rows}
        renderRow={renderRow}
        onScroll={onScroll}
        refresh={{ isRefreshing, onRefresh: refresh }}
      />
    </>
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
