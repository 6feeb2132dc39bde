/*
 * Switches between an index of page names and a single page, depending on the local `name`.
 * Choosing an entry sets it and the header's left button clears it, so moving around the gallery
 * doesn't touch the navigation stack. The header's right button swaps the locale between English
 * and Spanish.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Suspense, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { i18n, useLanguage } from '@/i18n'
import { Header, Screen } from '@/ui/frames'
import { Loading } from '@/ui/loading'
import { Text } from '@/ui/text'
import { colors, spacing } from '@/ui/tokens'
import { type PageName, pages } from './pages'

const names = Object.keys(pages) as PageName[]

/** Shows every member of the kit, a page for each family, in both languages. */
export function GalleryScreen({ route }: { route?: { params?: { page?: PageName } } }) {
  // The route's `page` counts only at the first render; a later change of the parameter doesn't
  // switch the page.
  const [name, setName] = useState(route?.params?.page)
  const language = useLanguage()
  // Undefined while no name is chosen, which makes the scroll view list the index instead.
  const Page = name && pages[name]
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <Header
        title={name ?? 'Gallery'}
        leftIcon="back"
        onLeftPress={name && (() => setName(undefined))}
        rightText={language === 'en' ? 'Español' : 'English'}
        onRightPress={() => {
          // The page below has the language as its key, so a new language mounts it afresh and
          // discards the state it held.
          i18n.locale = language === 'en' ? 'es' : 'en'
        }}
        safeAreaEdges={[]}
      />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {Page ? (
          <Suspense fallback={<Loading />}>
            <Page key={language} />
          </Suspense>
        ) : (
          names.map((entry) => (
            <Pressable key={entry} accessibilityRole="link" style={styles.entry} onPress={() => setName(entry)}>
              <Text variant="subhead" text={entry} />
              <ChevronRight size={20} color={colors.tint} />
            </Pressable>
          ))
        )}
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { padding: spacing.medium },
  entry: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.separator,
  },
})
