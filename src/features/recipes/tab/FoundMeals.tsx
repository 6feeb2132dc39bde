import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { recipesSearch, useSearchList } from '@/content'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, Text, useBusy } from '@/ui'

type List = ReturnType<typeof useSearchList<RecipesFound, object>>
type RecipesFound = Extract<ReturnType<typeof recipesSearch.selectList>, { state: 'known' }>['data']

interface FoundMealsProps {
  list: List
  /** The parent has pulled the list down: it stays until its successor has come. */
  isRefreshing: boolean
  children: (found: Extract<List, { state: 'known' }>) => ReactNode
}

/** The answer to a search for meals, and what stands in its place before it has come. */
export function FoundMeals({ list, isRefreshing, children }: FoundMealsProps) {
  const newer = list.state === 'known' ? list.newer : undefined
  const error = useAppSelector(({ recipesSearch }) => recipesSearch.asked?.error) ?? ''
  useLanguage()
  if (list.state === 'failed' || newer === 'failed') {
    return <SearchFailed error={error} onRetry={list.retry} />
  }
  if (list.state === 'loading' || (newer === 'loading' && !isRefreshing)) {
    return <Text accessibilityRole="alert" tx="recipesSearch.results" style={styles.searching} />
  }
  return children(list)
}

/** A list from before could hold what the parent has just left out, so none shows. */
function SearchFailed({ error, onRetry }: { error: string; onRetry: () => Promise<void> }) {
  const [isAsking, retry] = useBusy(onRetry)
  const isNetwork = error.includes('Error: Unreachable hosts')
  return (
    <View style={styles.failed}>
      <Text
        accessibilityRole="alert"
        text={isNetwork ? translate('recipesSearch.networkError') : error}
        style={styles.error}
      />
      <AeroButton text="Refresh" loading={isAsking} onPress={retry} containerStyle={styles.refresh} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  searching: { ...text.bold.sm, paddingTop: 24, textAlign: 'center', color: colors.brandPrimary },
  failed: { alignItems: 'center', gap: 24, paddingTop: 48, paddingHorizontal: 32 },
  error: { ...text.regular.base, textAlign: 'center', color: colors.textDarker },
  refresh: { width: 200 },
})
