/*
 * Fetches one article by its id and offers it as a small card under a heading of its own. The
 * heading and the card come together or not at all.
 */
import { StyleSheet, View } from 'react-native'
import { useArticle } from '@/content'
import { getImageUrl } from '@/model/records'
import { readingTitle } from '@/model/records/titles'
import { aeroTheme, Text } from '@/ui'
import { ArticleItemCard } from '../ArticleItemCard'

/** The article that a parent should read before the chapter's first meal. */
export function IntroductoryContent({ articleId }: { articleId: string }) {
  const { data } = useArticle(articleId)
  const article = data?.pageArticle
  // This covers loading, failure and an article that wasn't found. Without it the heading would
  // invite to a card that isn't there.
  if (!article) return null
  // The title falls back with ||, so an empty appTitle gives way to title as well; the picture
  // falls back with ??, so only a missing one does.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" tx="orvanta.introductoryContent.title" style={styles.title} />
      <Text tx="orvanta.introductoryContent.subtitle" style={styles.subtitle} />
      <ArticleItemCard
        size="small"
        title={readingTitle(article.appTitle || article.title)}
        subtitle={article.seoDescription ?? ''}
        imageUrl={getImageUrl(article.appFeatureImage?.image ?? article.featureImage?.image)}
        articleId={article.sys.id}
      />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  block: { marginHorizontal: 20 },
  title: { ...text.bold.xl, color: colors.brandPrimary },
  subtitle: { ...text.regular.base, marginTop: 4, marginBottom: 16, color: colors.textLighter },
})
