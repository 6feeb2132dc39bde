/*
 * Lists the readiness articles in a two-column grid that narrows as the parent types. The hook's
 * state decides what stands below the search bar: a spinner, a failure with a retry, or the
 * articles. When no title matches, the same scroll view holds ArticleSuggestion instead, which
 * receives the search text to send along.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { useState } from 'react'
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { titleOf, useReadinessQuizArticles } from '@/common/readiness'
import { Routes, useNavigation } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { isFoundBy } from '@/model/texts'
import { AeroSearchBar, aeroTheme, LoadingFailed, Screen, Text, useFrameWidth } from '@/ui'
import { ArticleGridCard } from './ArticleGridCard'
import { ArticleSuggestion } from './ArticleSuggestion'

/** Everything there is to read until the baby is ready for solids. */
export function ReadinessQuizArticlesScreen() {
  const articles = useReadinessQuizArticles()
  const navigation = useNavigation()
  const [search, setSearch] = useState('')
  // Two cards share what is left after 20 of padding on both sides and a gap of 16, together 56.
  // In a frame 390 wide each gets (390 - 56) / 2 = 167. Changing the padding or columnGap in the
  // grid style means changing that 56 too, or the second card may wrap.
  const width = useFrameWidth()
  useLanguage()

  // With no screen to go back to, as when this one was opened directly, the parent lands on home.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.navigate(Routes.home)
  }
  // Empty while loading or after a failure too, but the suggestion form is drawn only in the
  // 'known' state, so it doesn't flash up before the articles are there.
  const found = articles.state === 'known' ? articles.data.filter((article) => isFoundBy(titleOf(article), search)) : []

  // Taps are 'handled' in the scroll view so that a card or the send button reacts to the first
  // tap while the keyboard is open, instead of that tap merely closing it.
  return (
    <Screen statusBarStyle="light" backgroundColor={colors.backgroundPrimary}>
      <View style={styles.header}>
        <Pressable accessibilityRole="button" aria-label={translate('spoken.back')} hitSlop={16} onPress={leave}>
          <ChevronLeft size={24} color={colors.brandPrimary} />
        </Pressable>
        <Text accessibilityRole="header" tx="tastara.readinessQuiz.myArticles.title" style={styles.title} />
      </View>
      <View style={styles.search}>
        <AeroSearchBar
          placeholder={translate('tastara.readinessQuiz.learnMore.searchPlaceholder')}
          searchValue={search}
          onTextChange={setSearch}
          onClearSearch={() => setSearch('')}
        />
      </View>
      {articles.state === 'loading' && (
        <ActivityIndicator size="large" color={colors.brandPrimary} style={styles.loading} />
      )}
      {articles.state === 'failed' && <LoadingFailed onRetry={articles.retry} />}
      {articles.state === 'known' && (
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={found.length > 0 ? styles.grid : styles.empty}
        >
          {found.map((article) => (
            <ArticleGridCard
              key={article.id}
              article={article}
              width={(width - 56) / 2}
              onPress={() => navigation.navigate(Routes.article, { id: article.id })}
            />
          ))}
          {found.length === 0 && <ArticleSuggestion searchTerm={search} />}
        </ScrollView>
      )}
    </Screen>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 16 },
  title: { ...text.semibold['2xl'], color: colors.brandPrimary },
  search: { paddingHorizontal: 20, paddingBottom: 16 },
  loading: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12, paddingHorizontal: 20, paddingBottom: 40 },
  empty: { paddingHorizontal: 20, paddingBottom: 40 },
})
