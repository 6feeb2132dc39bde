/*
 * Shows an article by its id, starting from the preview that the route may carry, so that title
 * and picture stand before the answer comes. Once the article is there it replaces the preview and
 * its text follows a little later. Loading and failure take the whole screen only when there is no
 * preview; otherwise they take just the place of the text.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Article, useArticle } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useLanguage } from '@/i18n'
import { getImageUrl } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import {
  aeroTheme,
  asPageTitle,
  FullScreenLoadingIndicator,
  Image,
  LoadingFailed,
  Screen,
  Text,
  useDrawnLater,
  useHeader,
} from '@/ui'
import { PageLoading } from '../reading/PageLoading'
import { ReadingText } from '../reading/ReadingText'
import { References } from '../reading/References'
import { IntroArticleActions } from './IntroArticleActions'
import { useReadConversion } from './useReadConversion'

export function ArticleScreen() {
  const params = useParams(Routes.article)
  const { id, asIntroductory, preview } = params
  const { data, loading, refetch } = useArticle(id)
  const article = data?.pageArticle
  // Learns whether the article has arrived and gives back the props for the scroll view, so it
  // must be called here, above the early return.
  const scrolling = useReadConversion(params, Boolean(article))
  useHeader({ titleTx: 'common.article', leftIcon: 'back' })
  useLanguage()

  // The article wins over the preview as soon as it is there, even with no title at all: that
  // gives an empty string, and the byline goes too.
  const title = article ? article.appTitle || article.title || '' : preview?.title
  const name = article?.title
  // Waits for the article's own title, so a preview alone doesn't count as opened. With the name
  // as its dependency, a refetch that brings the same title isn't tracked again.
  useEffect(() => {
    if (name) trackMixpanel(MIXPANEL_EVENTS.ArticleOpen, { title: name })
  }, [name])

  // With a preview this is skipped, and the choice between loading and failure is made below the
  // title instead.
  if (!article && !preview) {
    return <Screen>{loading ? <FullScreenLoadingIndicator /> : <LoadingFailed onRetry={refetch} />}</Screen>
  }
  // The introductory actions lie outside the scroll view, so they stay in place while the text
  // moves, and they wait for the article.
  return (
    <View style={styles.screen}>
      <Screen variant="scroll" safeAreaEdges={['bottom']} ScrollViewProps={scrolling}>
        <Hero article={article} preview={preview?.picture} />
        <View style={styles.page}>
          <View>
            <Text {...asPageTitle} text={title} style={styles.title} />
            {title ? <Text tx="common.byMorsella" style={styles.byline} /> : null}
          </View>
          {article ? <Body article={article} /> : loading ? <PageLoading /> : <LoadingFailed onRetry={refetch} />}
        </View>
      </Screen>
      {asIntroductory && article && <IntroArticleActions />}
    </View>
  )
}

/** The text is drawn once title and picture stand. */
function Body({ article }: { article: Article }) {
  // Undefined is the value for the first drawing, which makes the body empty until the content
  // follows.
  const content = useDrawnLater(article.content, undefined)
  if (!content) return null
  return (
    <>
      <ReadingText kind="article" text={content} />
      <References text={content} />
    </>
  )
}

/** The card's picture stays below the larger one until that has loaded. */
function Hero({ article, preview }: { article: Maybe<Article>; preview?: string }) {
  // The picture meant for the app comes first, then the general one.
  const address = article?.appFeatureImage?.image?.url || article?.featureImage?.image?.url
  // Only a loaded article without a picture drops the hero. Before that the address is missing as
  // well, but the room is kept for the preview.
  if (article && !address) return null
  // Both pictures fill the same box and the later one lies on top. The preview comes without a
  // transition, so it is there at once.
  return (
    <View style={styles.hero}>
      <Image uri={preview} transition={0} style={StyleSheet.absoluteFill} />
      <Image uri={getImageUrl(address, '?w=1200')} style={StyleSheet.absoluteFill} />
    </View>
  )
}

const { colors, text } = aeroTheme
/**
 * The hero's fixed height keeps the text from jumping when the large picture arrives.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.backgroundPrimary },
  hero: { height: 322, backgroundColor: colors.backgroundTertiary },
  page: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 48, gap: 20 },
  title: { ...text.bold['3xl'], fontSize: 30, lineHeight: 36, color: colors.brandPrimary },
  byline: { ...text.bold.sm, marginTop: 8, color: colors.textLighter },
})
