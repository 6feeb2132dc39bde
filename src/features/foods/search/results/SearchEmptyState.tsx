/*
 * Tells that the search found nothing and offers a form to suggest the food, handing it the term
 * that was searched for.
 */
import { StyleSheet } from 'react-native'
import { FoodSuggestionForm } from '@/common/suggestion'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { EmptyState, KeyboardAwareScroll } from '@/ui'

/** Nothing was found: the parent can ask for it. */
export function SearchEmptyState() {
  // This is the term in the store, not the text in the field, which counts as the term only after
  // a rest in typing or a submit.
  const searchTerm = useAppSelector(({ search }) => search.searchTerm)
  useLanguage()
  return (
    <KeyboardAwareScroll contentContainerStyle={styles.content}>
      <EmptyState subTitleText={translate('search.track')} />
      <FoodSuggestionForm searchTerm={searchTerm} sourceScreen="foods-screen" />
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 32, gap: 24 } })
