/*
 * Turns the loaded articles into a stack of cards and opens the one that is pressed. The card's
 * width is taken from the screen and its height follows from that; skeleton and stack get the same
 * two numbers, so a card has its final size before its content is there. A failed load ends like
 * an empty list, without a message.
 */
import { useCallback, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate } from '@/i18n'
import { getScreenWidth } from '@/platform'
import { AeroSkeletonView, aeroTheme, CardStack } from '@/ui'
import type { ReadinessArticle } from './articles'
import { CarouselArticleItemV3, TEXTS } from './CarouselArticleItemV3'
import { useReadinessQuizArticles } from './useReadinessQuizArticles'

const openArticle = ({ id }: ReadinessArticle) => navigate(Routes.article, { id })
const idOf = ({ id }: ReadinessArticle) => id

/** Articles to get ready with, today's in front. Without any there is nothing to see. */
export function ArticlesCarousel() {
  const articles = useReadinessQuizArticles()
  // Leaves 20 on either side: 350 on a screen of 390. It is measured at the first render only.
  const [width] = useState(() => getScreenWidth() - 40)
  // The 40 added back give the screen's width again: 0.46 × 390 is 179.4 for the picture, and with
  // the 130 of TEXTS the card is 309.4 high.
  const height = 0.46 * (width + 40) + TEXTS
  const renderItem = useCallback(
    (article: ReadinessArticle) => <CarouselArticleItemV3 article={article} onOpenArticle={openArticle} />,
    [],
  )
  if (articles.state === 'loading') return <ArticlesCarouselSkeleton width={width} height={height} />
  if (articles.state === 'failed' || articles.data.length === 0) return null
  return (
    <CardStack
      label={translate('tastara.readinessQuiz.learnMore.title')}
      items={articles.data}
      keyOf={idOf}
      renderItem={renderItem}
      width={width}
      height={height}
    />
  )
}

const ArticlesCarouselSkeleton = ({ width, height }: { width: number; height: number }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {['first', 'second', 'third'].map((card) => (
      <View key={card} style={{ width, height, gap: 12 }}>
        <AeroSkeletonView width={width - 2} height={0.44 * (width + 40)} borderRadius={15} backgroundColor={grey} />
        <AeroSkeletonView width={width - 32} height={20} backgroundColor={grey} />
        <AeroSkeletonView width={width - 32} height={16} backgroundColor={grey} />
        <AeroSkeletonView width={0.7 * width} height={16} backgroundColor={grey} />
      </View>
    ))}
  </ScrollView>
)

const grey = aeroTheme.colors.borderSecondary
/**
 * On a screen of 390 the second card begins at 20 + 350 + 18 = 388, so its edge just shows.
 */
const styles = StyleSheet.create({ strip: { gap: 18, paddingHorizontal: 20 } })
