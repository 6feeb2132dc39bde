/*
 * Draws one article as a card that can be pressed as a whole, with the picture above and title and
 * description below. It keeps no state and does not navigate: the article is handed back to
 * whoever drew the card. Its height comes from outside too, and TEXTS is exported so that the
 * height can be reckoned with it.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { aeroTheme, Image, Text } from '@/ui'
import { pictureOf, type ReadinessArticle, titleOf } from './articles'

/** Room for two lines of each. */
export const TEXTS = 130

interface CarouselArticleItemV3Props {
  article: ReadinessArticle
  onOpenArticle: (article: ReadinessArticle) => void
}

export const CarouselArticleItemV3 = ({ article, onOpenArticle }: CarouselArticleItemV3Props) => (
  <Pressable accessibilityRole="link" onPress={() => onOpenArticle(article)} style={styles.card}>
    <View style={styles.frame}>
      <Image uri={pictureOf(article)} style={styles.picture} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} text={titleOf(article)} style={styles.title} />
      <Text numberOfLines={2} text={article.seoDescription} style={styles.description} />
    </View>
  </Pressable>
)

const { colors, text } = aeroTheme
/**
 * The picture gets what the texts leave: 179.4 of a card 309.4 high. Texts that need more than
 * TEXTS take it from the picture.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 16,
    backgroundColor: colors.backgroundPrimary,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  picture: { flex: 1 },
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.backgroundTertiary,
  },
  texts: { minHeight: TEXTS, gap: 4, padding: 16 },
  title: { ...text.semibold.lg, color: colors.brandPrimary },
  description: { ...text.regular.sm, minHeight: 40, color: colors.textLighter },
})
