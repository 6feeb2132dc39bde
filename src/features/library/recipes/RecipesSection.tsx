/*
 * Finds one list of recipe ideas by its name and shows its recipes as tiles in two columns,
 * narrowed by a search term. The lists come from a query; the chosen list then goes to
 * useMealContents, whose fill supplies the allergens of each tile. Hooks come before the returns
 * for loading, failure and an unknown name, since their order must be the same at each render.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { MealsNotKnown, RecipeTile, useMealContents } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import { dataOf, known, type RecipeIdeasList, useGetIdeasListsQuery } from '@/core/rest'
import { isFoundBy } from '@/model/texts'
import { aeroTheme, Loading, LoadingFailed, SectionHeader, Text, useFrameWidth } from '@/ui'
import { NoResults } from '../NoResults'

/**
 * One constant array, so that useMealContents doesn't get a new one at each render while there is
 * no list.
 */
const NONE: RecipeIdeasList['recipesList'] = []
const plain = (name: string) => name.trim().toLowerCase()

interface RecipesSectionProps {
  searchTerm?: string
  /** What the list is called, in any case. */
  recipeTypeName: string
}

export function RecipesSection({ searchTerm = '', recipeTypeName }: RecipesSectionProps) {
  const lists = known(useGetIdeasListsQuery())
  // Half of what two tiles leave free: 16 of page padding at both sides and a gap of 12 make 44. A
  // frame of 390 gives tiles of 173.
  const width = useFrameWidth() / 2 - 22
  const all = dataOf(lists)?.recipes
  const named = all?.find(({ name }) => plain(name) === plain(recipeTypeName))
  // In another language it has another name.
  const [id, setId] = useState(named?.id)
  // Setting state while rendering makes React render again at once; the comparison ends that after
  // one round. The id outlives the name, so the list is still found when the names arrive in
  // another language.
  if (named && named.id !== id) setId(named.id)
  const list = named ?? all?.find((one) => one.id === id)
  // Gets the whole list, not the filtered one, so typing a term doesn't change what is asked for.
  const { fill, contents } = useMealContents(list?.recipesList ?? NONE)
  if (lists.state === 'loading') return <Loading />
  if (lists.state === 'failed') return <LoadingFailed onRetry={lists.retry} />
  if (!list) return <Text text={`Recipe type not found: ${recipeTypeName}`} style={styles.nothing} />
  const recipes = list.recipesList.filter(({ title }) => isFoundBy(title, searchTerm))
  // Without a term an empty list goes on to the page below, which says that there are no recipes.
  if (recipes.length === 0 && searchTerm.trim()) return <NoResults searchTerm={searchTerm} />
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionHeader sectionTitle={list.name} showViewAll={false} containerStyle={styles.name} />
        <Text text={`${recipes.length} ${recipes.length === 1 ? 'recipe' : 'recipes'}`} style={styles.nothing} />
      </View>
      <AllergiesNotKnown />
      <MealsNotKnown contents={contents} />
      <View style={styles.tiles}>
        {recipes.map((recipe) => (
          <RecipeTile
            key={recipe.id}
            {...recipe}
            allergens={fill(recipe).allergens}
            tileWidth={width}
            sizeActionButtons="small"
            onPress={() => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipe })}
          />
        ))}
      </View>
      {recipes.length === 0 && <Text text="No recipes available" style={styles.nothing} />}
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  section: { gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 24 },
  nothing: { ...text.regular.base, color: colors.textLighter },
})
