import { useDeferredValue, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { prepareHtml } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, useHeader } from '@/ui'
import { RecipeHero } from './RecipeHero'
import { RecipeIntroV3 } from './RecipeIntroV3'
import { RecipeOverviewV3 } from './RecipeOverviewV3'
import { RecipeSections } from './RecipeSections'
import { useRecipe } from './useRecipe'

/** How a meal is cooked, and all that a parent can do with it. */
export function RecipeDetailsScreenV3() {
  const params = useParams(Routes.recipeDetails)
  const recipe = useRecipe(params)
  useLanguage()
  const title = params.title ?? translate('pageTitle.recipe')
  useHeader({ leftIcon: 'back', title, RightActionComponent: <HeaderProfile /> })
  useEffect(prepareHtml, [])
  // Title and picture come first, even when everything is known.
  const hasRest = useDeferredValue(true, false)

  return (
    <View style={styles.page}>
      <HeaderTray />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <RecipeHero recipe={recipe} />
        <View style={styles.head}>
          <RecipeIntroV3 recipeBasicInfo={{ title: recipe.shownTitle }} />
          {recipe.content && <RecipeOverviewV3 {...recipe.content} />}
        </View>
        {hasRest && <RecipeSections recipe={recipe} />}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: aeroTheme.colors.backgroundPrimary },
  content: { paddingBottom: 48 },
  head: { padding: 16, gap: 16 },
})
