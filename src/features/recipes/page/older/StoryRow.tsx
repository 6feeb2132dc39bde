/*
 * Draws a pressable row that opens the story of a recipe on a screen of its own.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Routes, useNavigation } from '@/core/navigation'
import type { RecipeContent } from '@/model/records'
import { colors, Icon, Text, typography } from '@/ui'

/** Leads to where the recipe comes from. */
export function StoryRow({ story }: Pick<RecipeContent, 'story'>) {
  // The whole story is passed along as the content param, so the route gets the text itself and
  // not an id. Whether there is a story to tell is checked by the page, which leaves the row out
  // when its content is empty.
  const { push } = useNavigation()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => push(Routes.recipeStory, { content: story })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon icon="story" size={36} color={colors.palette.primary100} />
      <Text tx="recipes.story" style={styles.label} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingHorizontal: 24 },
  pressed: { opacity: 0.6 },
  label: {
    fontFamily: typography.primary.bold,
    fontSize: 16,
    lineHeight: 22,
    color: colors.palette.primary100,
  },
})
