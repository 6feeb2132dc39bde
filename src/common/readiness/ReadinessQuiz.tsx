/*
 * Puts together a block of the home: title with the count of foods tried, quick actions, banner,
 * articles and the way to the quiz. The parts take no data from here; those shown in this folder
 * read the active baby or the articles themselves, and each can draw nothing without holding up
 * the rest. Only the small counter beside the title is made here, from the baby's progress.
 */
import Carrot from 'lucide-react-native/icons/carrot'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'
import { AeroQuickNavigationActions } from '../AeroQuickNavigationActions'
import { ArticlesCarousel } from './ArticlesCarousel'
import { GetReadyBanner } from './GetReadyBanner'
import { ReadinessQuizCTA } from './ReadinessQuizCTA'

/** What the home offers in place of the guided path while the baby isn't ready for solids. */
export const ReadinessQuiz = memo(function ReadinessQuiz() {
  // Without props, memo keeps a render of the parent from going any further. What is to change in
  // here has to arrive through a hook, here or in one of the parts.
  useLanguage()
  return (
    <View style={styles.block}>
      <View style={[styles.row, styles.inset]}>
        <Text accessibilityRole="header" tx="tastara.readinessQuiz.title" style={styles.title} />
        <FoodsTried />
      </View>
      <AeroQuickNavigationActions />
      <GetReadyBanner />
      <View style={styles.articles}>
        <View style={[styles.row, styles.inset]}>
          <Text accessibilityRole="header" tx="tastara.readinessQuiz.learnMore.title" style={styles.subtitle} />
          <Pressable
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => navigate(Routes.readinessQuizArticles)}
            style={styles.link}
          >
            <Text tx="tastara.readinessQuiz.learnMore.viewAll" style={styles.linkText} />
            <ChevronRight size={16} color={colors.brandPrimary} />
          </Pressable>
        </View>
        <ArticlesCarousel />
      </View>
      <View style={styles.inset}>
        <ReadinessQuizCTA />
      </View>
    </View>
  )
})

/**
 * Draws nothing until the active baby's progress is there, rather than a count of 0 or that of the
 * baby before.
 */
const FoodsTried = () => {
  const { currentData } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  if (!currentData) return null
  const count = currentData.foodsTried
  // Only exactly 1 takes the singular: 0 and 2 both get foodsCounterLabel.
  const label = translate(`tastara.homeScreen.${count === 1 ? 'foodCounterLabel' : 'foodsCounterLabel'}`)
  return (
    <View style={styles.counter}>
      <Carrot size={24} color={colors.brandPrimary} />
      <Text text={`${count} ${label}`} style={styles.count} />
    </View>
  )
}

const { colors, text } = aeroTheme
/**
 * The block has no padding at the sides, so that the carousel can use the whole width. Rows and
 * the quiz card take their 20 from inset; the banner brings its own margin, and inset around it
 * would make that 40.
 */
const styles = StyleSheet.create({
  block: { gap: 24 },
  inset: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...text.semibold['3xl'], flexShrink: 1, color: colors.brandPrimary },
  subtitle: { ...text.semibold['2xl'], flexShrink: 1, color: colors.brandPrimary },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { ...text.semibold.base, color: colors.brandPrimary },
  articles: { gap: 16, paddingBottom: 76 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { ...text.semibold.base, color: colors.brandPrimary },
})
