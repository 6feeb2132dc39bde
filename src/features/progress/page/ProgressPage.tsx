import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { goBack, Routes, useNavigation } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Screen, Text } from '@/ui'

const { colors, text } = aeroTheme

/** In the home tab the shared header keeps the page below the clock; in the profile nothing else does. */
const useIsBelowHeader = () =>
  useNavigation()
    .getState()
    ?.routeNames.some((name) => name === Routes.home) ?? false

interface ProgressPageProps {
  title: string
  /** The overview's title is smaller than that of a list. */
  isOverview?: boolean
  children: ReactNode
}

/** What all progress pages share: their place on the screen, the way back and the title. */
export function ProgressPage({ title, isOverview = false, children }: ProgressPageProps) {
  const isBelowHeader = useIsBelowHeader()
  useLanguage()
  return (
    <Screen
      safeAreaEdges={isBelowHeader ? undefined : ['top']}
      statusBarStyle={isBelowHeader ? 'light' : 'dark'}
      contentContainerStyle={[styles.page, !isBelowHeader && styles.belowEdge]}
    >
      <View style={styles.heading}>
        <Pressable accessibilityRole="button" aria-label={translate('spoken.back')} hitSlop={16} onPress={goBack}>
          <ChevronLeft size={24} color={colors.brandPrimary} />
        </Pressable>
        <Text accessibilityRole="header" text={title} style={isOverview ? styles.overviewTitle : styles.title} />
      </View>
      {children}
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  belowEdge: { paddingTop: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 16 },
  title: { ...text.semibold['3xl'], flex: 1, color: colors.brandPrimary },
  overviewTitle: { ...text.semibold['2xl'], flex: 1, color: colors.brandPrimary },
})
