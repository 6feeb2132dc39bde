/*
 * Tells the parent that nothing matches the term and offers a link to the explore route. The term
 * is shown within the message but isn't passed along to that route.
 */
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

const openSearch = () => navigate(Routes.explore)

/** The library has nothing for a term, but the search tab may. */
export function NoResults({ searchTerm }: { searchTerm: string }) {
  // Called for its effect alone, as the text below comes from `translate`, not from a prop.
  useLanguage()
  return (
    <View style={styles.room}>
      <Text style={styles.text}>
        {translate('library.noResults', { searchTerm })}{' '}
        <Text onPress={openSearch} style={styles.link}>
          here
        </Text>
      </Text>
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  room: { paddingHorizontal: 16, paddingVertical: 32 },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  link: { fontFamily: text.bold.base.fontFamily, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
