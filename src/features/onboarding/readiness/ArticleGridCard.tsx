/*
 * Draws one article as a pressable card with its picture, its title and, where known, its reading
 * time. It holds no state: the caller decides the width and what a press does.
 */
import FileText from 'lucide-react-native/icons/file-text'
import { Pressable, StyleSheet, View } from 'react-native'
import { pictureOf, type ReadinessArticle, titleOf } from '@/common/readiness'
import { aeroTheme, Image, Text } from '@/ui'

interface ArticleGridCardProps {
  article: ReadinessArticle
  /**
   * Set from outside because only the grid knows its padding and the gap between columns.
   */
  width: number
  onPress: () => void
}

/**
 * A readTime that is absent or 0 leaves out the whole row, so no card says "0 min".
 */
export const ArticleGridCard = ({ article, width, onPress }: ArticleGridCardProps) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
  >
    <View style={styles.frame}>
      <Image uri={pictureOf(article)} style={styles.picture} />
    </View>
    <Text numberOfLines={2} text={titleOf(article)} style={styles.title} />
    {article.readTime ? (
      <View style={styles.time}>
        <FileText size={14} color={colors.textLighter} />
        <Text text={`${article.readTime} min`} style={styles.minutes} />
      </View>
    ) : null}
  </Pressable>
)

const { colors, text } = aeroTheme
/**
 * The title's minHeight of 48 reserves room even when it is short, which helps neighbouring cards
 * keep the same height.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 16, overflow: 'hidden', borderColor: colors.borderPrimary },
  pressed: { opacity: 0.85 },
  frame: { height: 140, backgroundColor: colors.backgroundTertiary },
  picture: { flex: 1 },
  title: { ...text.semibold.base, minHeight: 48, marginTop: 8, marginHorizontal: 12, color: colors.brandPrimary },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, padding: 12 },
  minutes: { ...text.regular.sm, color: colors.textLighter },
})
