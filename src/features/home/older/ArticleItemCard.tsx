/*
 * Draws a card with words on the left, a picture on the right and, where there is an article, a
 * link to it. The picture, the gradient and the words lie over one another in that order, which
 * keeps the words readable. A press on the link calls onOpen, then navigates with the title and
 * picture as a preview.
 */
import { LinearGradient } from 'expo-linear-gradient'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { aeroTheme, Image, Text } from '@/ui'

interface ArticleItemCardProps {
  title: string
  subtitle: string
  imageUrl: string
  /** Without one there is nothing more to read. */
  articleId?: string
  /**
   * Sets only the least height, 220 or 160; longer words still make the card grow.
   */
  size?: 'large' | 'small'
  /**
   * A tip differs from an article only by the pill above its title.
   */
  type?: 'article' | 'tip'
  onOpen?: () => void
}

/** The part of the card that is theirs. */
const WORDS = 0.66

/** A few words beside a picture, with the way to the whole article. */
export function ArticleItemCard(props: ArticleItemCardProps) {
  const { title, subtitle, imageUrl, articleId, size = 'large', type = 'article', onOpen } = props
  // Takes the id as an argument because articleId is optional: the check around the link has
  // already narrowed it to a string there.
  const open = (id: string) => {
    // Called before the screen changes, but not awaited, so slow work in it doesn't hold up the
    // navigation.
    onOpen?.()
    navigate(Routes.article, { id, asIntroductory: false, preview: { title, picture: imageUrl } })
  }
  return (
    <View style={[styles.card, { minHeight: size === 'large' ? 220 : 160 }]}>
      <Image uri={imageUrl} style={[StyleSheet.absoluteFill, styles.picture]} />
      <LinearGradient
        colors={['#FFFFFF', '#FFFFFF', '#FFFFFF00']}
        locations={[0, WORDS, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.words}>
        {type === 'tip' && (
          <View style={styles.pill}>
            <Text tx="home.tipOfTheDay" style={styles.pillText} />
          </View>
        )}
        <Text text={title} style={styles.title} />
        <Text text={subtitle} style={styles.subtitle} />
        {articleId && (
          <Pressable accessibilityRole="link" hitSlop={12} onPress={() => open(articleId)} style={styles.more}>
            <Text tx="home.learnMore" style={styles.moreText} />
            <ChevronRight size={16} color={colors.brandPrimary} />
          </Pressable>
        )}
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * On a card 300 wide the picture starts at 120, yet the gradient is solid white up to 198 and
 * clears towards the right edge. The words take the same 198, padding included, so they never
 * reach the part where the picture shows. Both follow from WORDS, which is why the width is worked
 * out from it.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  picture: { left: '40%', opacity: 0.8 },
  words: { width: `${100 * WORDS}%`, gap: 6, paddingVertical: 20, paddingLeft: 20 },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 999,
    backgroundColor: colors.warningTertiary,
  },
  pillText: { ...text.semibold.xs, color: colors.brandPrimary },
  title: { ...text.bold.base, lineHeight: 22, color: colors.brandPrimary },
  subtitle: { ...text.regular.sm, lineHeight: 20, color: colors.textLighter },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2, marginTop: 4 },
  moreText: { ...text.semibold.sm, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
