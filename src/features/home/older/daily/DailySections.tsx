/*
 * Puts the reading part of the daily feed under one common heading, each section only if the feed
 * has it. The tip of the same feed is drawn elsewhere and doesn't count here.
 */
import { StyleSheet, View } from 'react-native'
import type { OrvantaDailyFeed } from '@/core/rest'
import { aeroTheme, Text } from '@/ui'
import { ProfessionalQuoteV3 } from '../../ProfessionalQuoteV3'
import { ArticlesCarousel, CoursesCarousel, GuidesCarousel } from './DailyCarousels'

/** What to read today. */
export function DailySections({ feed: { articles, guides, courses, quote } }: { feed: OrvantaDailyFeed }) {
  // A feed with nothing but a tip ends here; otherwise the heading would recommend nothing.
  if (!articles && !guides && !courses && !quote) return null
  return (
    <View style={styles.sections}>
      <Text accessibilityRole="header" tx="home.recommendedForYou" style={styles.title} />
      {articles && <ArticlesCarousel items={articles} />}
      {guides && <GuidesCarousel items={guides} />}
      {courses && <CoursesCarousel items={courses} />}
      {quote && <ProfessionalQuoteV3 quote={quote} marks={['“', '”']} />}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  sections: { gap: 24 },
  title: { ...text.bold['2xl'], marginHorizontal: 20, color: colors.brandPrimary },
})
