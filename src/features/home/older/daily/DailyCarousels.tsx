/*
 * Draws the rows of articles and guides and the single course, all from the same section header
 * and the same card. Their data comes from the daily feed through the caller; nothing is fetched
 * here for the cards themselves. A tap on a card opens its page, while the link in the header
 * starts the search of that kind and opens its list of results.
 */
import type { ReactElement } from 'react'
import { Pressable, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { exploreArticlesSearch, exploreCoursesSearch, exploreGuidesSearch } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import type { DailyGuide, OrvantaDailyFeed } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { getImageUrl, type PictureSource } from '@/model/records'
import { aeroTheme, Image, Shade, Text } from '@/ui'
import { Section } from '../../Section'

/** The whole list behind each section, from which the way back leads here. */
const lists = {
  articles: [exploreArticlesSearch, Routes.exploreArticleResults, 'articlesCarousel'],
  guides: [exploreGuidesSearch, Routes.exploreGuideResults, 'guidesCarousel'],
  courses: [exploreCoursesSearch, Routes.exploreCourseResults, 'coursesCarousel'],
} as const

/**
 * Called while rendering, it only returns the handler; the search starts with the press.
 */
const viewAll = (kind: keyof typeof lists) => () => {
  const [search, screen, fromScreen] = lists[kind]
  // The search is set going before the screen opens, and nobody waits for it: the results may come
  // in when the list is already in front.
  void store.dispatch(search.handleSearch())
  navigate(screen, { fromScreen })
}

/**
 * Courses pass through here as well as guides. Only the food list type opens as "foods"; whatever
 * else comes is shown as "topics".
 */
const openGuide = ({ sys: { id }, __typename }: DailyGuide) =>
  navigate(Routes.guideDetails, { id, type: __typename === 'AppGuidesTypeFoodList' ? 'foods' : 'topics' })

const header = { type: 'secondary', linkTx: 'explore.viewAll' } as const

/**
 * The feed may lack a section, but the carousels don't accept that: whoever draws one has to check
 * first that its items are there.
 */
type ListProps<Kind extends keyof OrvantaDailyFeed> = { items: NonNullable<OrvantaDailyFeed[Kind]> }

export const ArticlesCarousel = ({ items }: ListProps<'articles'>) => (
  <Section {...header} title={translate('explore.articles')} onViewAll={viewAll('articles')}>
    <Row>
      {items.map(({ sys: { id }, title, appFeatureImage, featureImage }) => (
        <Card
          key={id}
          title={title}
          picture={appFeatureImage ?? featureImage}
          onPress={() => navigate(Routes.article, { id })}
          style={styles.article}
        />
      ))}
    </Row>
  </Section>
)

/**
 * The heading goes together with the last card. The comparison matters: a bare items.length would
 * hand the number 0 to React Native, which can't draw it outside a Text.
 */
export const GuidesCarousel = ({ items }: ListProps<'guides'>) =>
  items.length > 0 && (
    <Section {...header} title={translate('home.guides')} onViewAll={viewAll('guides')}>
      <Row>
        {items.map((guide) => (
          <Card
            key={guide.sys.id}
            isTitleAbove
            title={guide.title}
            picture={guide.coverImage}
            onPress={() => openGuide(guide)}
            style={styles.guide}
          />
        ))}
      </Row>
    </Section>
  )

/** One course for each day. */
export const CoursesCarousel = ({ items: [course] }: ListProps<'courses'>) =>
  course && (
    <Section {...header} title={translate('home.courses')} onViewAll={viewAll('courses')}>
      <Card
        title={course.title}
        picture={course.featureImage}
        onPress={() => openGuide(course)}
        style={styles.course}
        titleWidth="50%"
      />
    </Section>
  )

/**
 * The row itself runs from edge to edge; its side margin belongs to the content, so cards scroll
 * out under the edge of the screen instead of being cut off at the margin.
 */
const Row = ({ children }: { children: ReactElement[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    // Two cards.
    snapToInterval={360}
    snapToAlignment="center"
    decelerationRate="fast"
    contentContainerStyle={styles.row}
  >
    {children}
  </ScrollView>
)

interface CardProps {
  title: string
  picture: PictureSource | undefined
  /** On a bright picture, in the dark ink. */
  isTitleAbove?: boolean
  /**
   * Keeps the title to half of the card. Without it maxWidth is undefined and sets no limit.
   */
  titleWidth?: '50%'
  onPress: () => void
  style: StyleProp<ViewStyle>
}

/**
 * The shade lies between picture and title and has to come from the side where the title stands:
 * light from the top under dark ink, dark from the bottom under white. The caller's style follows
 * the card's own, so an article's black ground wins over the grey one.
 */
const Card = ({ title, picture, isTitleAbove = false, titleWidth, onPress, style }: CardProps) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
  >
    <Image uri={getImageUrl(picture)} style={StyleSheet.absoluteFill} />
    {isTitleAbove ? (
      <Shade from="top" ink="light" strength={0.95} />
    ) : (
      <Shade from="bottom" reach={0.7} strength={0.8} />
    )}
    <Text
      numberOfLines={3}
      text={title}
      style={[styles.title, isTitleAbove ? styles.above : styles.below, { maxWidth: titleWidth }]}
    />
  </Pressable>
)

const { colors, text } = aeroTheme

/**
 * The card has no height of its own, so each kind must bring one. The automatic margin in "below"
 * pushes the title down to the bottom edge; "above" needs nothing, as content starts at the top.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, gap: 16 },
  card: { overflow: 'hidden', padding: 12, borderRadius: 16, backgroundColor: colors.backgroundTertiary },
  pressed: { opacity: 0.85 },
  article: { width: 160, height: 256, backgroundColor: '#000000' },
  guide: { width: 160, height: 160 },
  course: { height: 200, marginHorizontal: 20 },
  title: { ...text.bold.base, fontSize: 15, lineHeight: 20 },
  above: { color: colors.brandPrimary },
  below: { marginTop: 'auto', color: '#FFFFFF' },
})
