/*
 * Shows the story of a recipe, with its footnotes, under a header of its own. The story comes
 * whole in the parameters of the route, so nothing is fetched here, and without content the
 * scrolling area stays blank.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { handleDeeplinkClick } from '@/common/followLink'
import { RenderHtmlWithFootnotes } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, useHeader } from '@/ui'

/** Where a recipe comes from. */
export function RecipeStoryScreen() {
  const { content: story } = useParams(Routes.recipeStory)
  useLanguage()
  // The title stands in the header, which is why the section below gets an empty one.
  useHeader({ leftIcon: 'back', title: translate('recipes.story'), RightActionComponent: <HeaderProfile /> })
  return (
    <View style={styles.page}>
      <HeaderTray />
      <ScrollView contentContainerStyle={styles.content}>
        {story?.content ? (
          <RenderHtmlWithFootnotes sections={[{ ...story, title: '' }]} onDeeplinkClick={handleDeeplinkClick} />
        ) : null}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: aeroTheme.colors.backgroundPrimary },
  content: { padding: 24 },
})
