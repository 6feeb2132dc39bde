/*
 * Lists a guide's topics as rows that open a page each. A press passes on the topic's id, by which
 * that page loads its text, and the guide's title, which it shows in its header; a guide without a
 * title passes an empty string. The rows keep the order of the collection.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, StyleSheet, View } from 'react-native'
import type { TopicListGuide } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { itemsOf } from '@/model/records/collections'
import { readingTitle } from '@/model/records/titles'
import { aeroTheme, Text } from '@/ui'

/** The lessons of a guide, each a page of its own. */
export const GuideTopics = ({ guide }: { guide: TopicListGuide }) => (
  <View style={styles.column}>
    <Text accessibilityRole="header" tx="explore.topics" style={styles.heading} />
    {itemsOf(guide.topicListCollection).map(({ sys, title }) => (
      <Pressable
        key={sys.id}
        accessibilityRole="button"
        onPress={() => navigate(Routes.guideTopicComponent, { id: sys.id, guideTitle: guide.title ?? '' })}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text text={readingTitle(title)} style={styles.title} />
        <ChevronRight size={24} color={colors.brandPrimary} />
      </Pressable>
    ))}
  </View>
)

const { colors, text } = aeroTheme
/**
 * Rows have a least height and no fixed one, so a long title can wrap. The title may shrink, which
 * keeps the arrow inside the row.
 */
const styles = StyleSheet.create({
  column: { gap: 24 },
  heading: { ...text.bold['2xl'], lineHeight: 32, color: colors.brandPrimary },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
  },
  pressed: { backgroundColor: colors.backgroundSecondary },
  title: { ...text.bold.base, flexShrink: 1, color: colors.brandPrimary },
})
