/*
 * Picks library articles that suit the active baby's age and shows them under a heading, as a grid
 * of cards or a carousel. The library and the baby come from two separate queries; both feed one
 * memoized selection, and the block stays away while that is empty. Grid cards open the article
 * themselves and can report the press, whereas the carousel is handed the articles and does the
 * rest.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useMainLibrary } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { answerOnly, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { getBabyTargetAgeGroup } from '@/model/ageGroups'
import { itemsOf } from '@/model/records/collections'
import { readingTitle } from '@/model/records/titles'
import { aeroTheme, Text } from '@/ui'
import { articlesForBaby, type LibraryArticle } from './articlesForBaby'
import { LibraryCarousel } from './LibraryCarousel'
import { PageCard } from './PageCard'

interface ForYouGuidesV3Props {
  title?: string
  showViewAllButton?: boolean
  /**
   * Cuts the list after the choice by age, so it limits how many suitable articles show, not how
   * many are looked at.
   */
  maxItems?: number
  /** A carousel takes the whole width of the screen, a grid that of its parent. */
  displayMode?: 'grid' | 'carousel'
  /**
   * Read by the grid's cards only; the carousel isn't given it.
   */
  trackHomeArticleClicks?: boolean
}

/** Articles for the baby's age; nothing at all as long as there are none. */
export function ForYouGuidesV3(props: ForYouGuidesV3Props) {
  const { title, showViewAllButton = true, maxItems = 6, displayMode = 'grid', trackHomeArticleClicks } = props
  const { data } = useMainLibrary()
  const babyId = useAppSelector(selectActiveBabyId)
  // `currentData` is undefined while another baby's answer is on its way, where `data` would still
  // hold the previous baby's. So a switch never shows articles picked by the wrong date of birth.
  // Without an id no request is made.
  const { currentData: baby } = useGetBabyQuery(babyId, { ...answerOnly(), skip: !babyId })
  // Only the first library of the collection counts. Depending on the date of birth instead of the
  // whole baby spares a new selection when, say, the name changes.
  const articles = useMemo(() => {
    const [library] = itemsOf(data?.libraryCollection)
    const categories = itemsOf(library?.categoriesCollection)
    return articlesForBaby(categories, getBabyTargetAgeGroup(baby?.dob)).slice(0, maxItems)
  }, [data, baby?.dob, maxItems])
  useLanguage()

  // Has to stay below the hooks, since React needs them to run in the same order at each drawing.
  if (articles.length === 0) return null
  const isCarousel = displayMode === 'carousel'
  // In a carousel the block spans the screen, so the heading brings its own inset of 16; in a grid
  // the parent's margins already apply. A given title replaces the translated one and takes the
  // style `given`, which wins because it comes later in the array.
  return (
    <View style={styles.block}>
      <View style={[styles.head, isCarousel && styles.inset]}>
        <Text
          accessibilityRole="header"
          tx={title ? undefined : 'tastara.homeScreen.forYou'}
          text={title}
          style={[styles.title, title ? styles.given : undefined]}
        />
        {showViewAllButton && (
          <Pressable accessibilityRole="button" hitSlop={10} onPress={openLibrary} style={styles.link}>
            <Text tx="tastara.homeScreen.viewAll" style={styles.linkText} />
            <ChevronRight size={16} color={colors.brandPrimary} />
          </Pressable>
        )}
      </View>
      {isCarousel ? (
        <LibraryCarousel items={articles} showTitle={false} />
      ) : (
        <View style={styles.grid}>
          {articles.map((article) => (
            <ArticleCard key={article.sys.id} article={article} isReported={trackHomeArticleClicks} />
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * The time makes the parameters differ at each press, so a library page that is already open still
 * receives a change.
 */
const openLibrary = () => navigate(Routes.library, { visit: Date.now() })

function ArticleCard({ article, isReported }: { article: LibraryArticle; isReported?: boolean }) {
  // The query asks the image service for a picture of 400 by 400, so the card needn't load the
  // original size.
  const address = article.featureImage?.image?.url
  const picture = address ? `${address}?w=400&h=400&fit=fill` : ''
  const title = readingTitle(article.title)
  // The report uses the reading title, while the preview prefers `appTitle` and falls back to the
  // reading title if that is missing or empty. The preview travels with the id, so the article
  // page has a title and picture at hand from the start.
  const open = () => {
    if (isReported) trackPostHog(POSTHOG_EVENTS.homescreenArticleClicked, { articleName: title })
    navigate(Routes.article, { id: article.sys.id, preview: { title: article.appTitle || title, picture } })
  }
  // Two cards of 48% fill a row, and `space-between` in the grid turns the remaining 4% into the
  // gap between them. A missing reading time counts as 0.
  return <PageCard isLarge width="48%" title={title} picture={picture} minutes={article.readTime ?? 0} onPress={open} />
}

/**
 * `text` here holds the theme's text styles, unlike the `Text` component. These constants stand
 * below the components that use them, which works because they are read only when something is
 * drawn.
 */
const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  block: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  inset: { paddingHorizontal: 16 },
  title: { ...text.semibold['2xl'], flexShrink: 1, color: colors.brandPrimary },
  given: text.bold.base,
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { ...text.semibold.base, color: colors.brandPrimary },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
})
