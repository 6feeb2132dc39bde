/*
 * Shows a search field above the recipes of the list that the route names. The term lives in this
 * screen because the field that changes it and the section that filters by it are siblings.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TitleRow } from '@/common/headers/TitleRow'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { Screen } from '@/ui'
import { SearchField } from '../SearchField'
import { RecipesSection } from './RecipesSection'

/** The meals of one list of ideas. */
export function LibraryRecipesScreen() {
  const { name } = useParams(Routes.libraryRecipes)
  const [term, setTerm] = useState('')
  // The value isn't used: the hook is called for the sake of translate below, which is a plain
  // function and can't itself have the screen drawn again.
  useLanguage()
  return (
    <Screen
      variant="scroll"
      statusBarStyle="light"
      ScrollViewProps={{ showsVerticalScrollIndicator: false, keyboardDismissMode: 'on-drag' }}
      contentContainerStyle={styles.page}
    >
      <View>
        <SearchField onTerm={setTerm} />
        <TitleRow title={translate('library.recipesTitle')} />
      </View>
      <RecipesSection searchTerm={term} recipeTypeName={name?.trim() ?? ''} />
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { padding: 16, paddingBottom: 40, gap: 12 } })
