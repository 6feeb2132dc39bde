/*
 * Shows an allergen warning in a box that unfolds and folds at a press. Folded, the text is
 * limited twice, by a cut at a number of characters and by two lines; unfolded, both limits are
 * lifted and the arrow turns by half a circle.
 */
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { AnimatedView, transition } from '@/platform/motion'
import { colors, Icon, Text, typography } from '@/ui'

const SHORT = 150

/** What editors warn of. A long warning begins folded up. */
export function RecipeAllergenDisclaimer({ allergenDisclaimer }: { allergenDisclaimer: string }) {
  const [isExpanded, setExpanded] = useState(false)
  // A text of exactly 150 characters stays whole; one of 151 becomes its first 150 and three dots.
  const short = allergenDisclaimer.length > SHORT ? `${allergenDisclaimer.slice(0, SHORT)}...` : allergenDisclaimer
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isExpanded}
      onPress={() => setExpanded(!isExpanded)}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Text
        numberOfLines={isExpanded ? undefined : 2}
        text={isExpanded ? allergenDisclaimer : short}
        style={styles.text}
      />
      <AnimatedView style={[turning, { transform: [{ rotate: isExpanded ? '0deg' : '180deg' }] }]}>
        <Icon icon="arrowUp" size={20} color="#FFFFFF" />
      </AnimatedView>
    </Pressable>
  )
}

/**
 * Made once outside the component, it applies to the transform alone, so the arrow turns over 300
 * ms while the text changes at once.
 */
const turning = transition(300, 'transform')

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    marginHorizontal: 24,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.palette.primary200,
  },
  pressed: { opacity: 0.8 },
  text: { flex: 1, fontFamily: typography.primary.medium, fontSize: 15, lineHeight: 20, color: '#FFFFFF' },
})
