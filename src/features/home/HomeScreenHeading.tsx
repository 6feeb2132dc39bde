/*
 * Draws the home title and the count of tried foods as one button that opens the tried foods. The
 * count is left out while undefined, and the title stands and can be pressed meanwhile.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, foodDrawings, Text } from '@/ui'

/** The page's title and how many foods the baby has tried, which leads to them. Its place is kept until they are known. */
export function HomeScreenHeading({ foodsTriedCount: count }: { foodsTriedCount: number | undefined }) {
  // Picks the title's size as well: Spanish gets one step smaller than the other languages.
  const language = useLanguage()
  // The count is compared with undefined, so a baby with 0 foods still sees the counter. Only 1
  // takes the singular label; 0 takes the plural.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigate(Routes.triedFoods)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text
        accessibilityRole="header"
        tx="tastara.homeScreen.homeHeaderTitle"
        style={[text.bold[language === 'es' ? '3xl' : '4xl'], styles.title]}
      />
      {count !== undefined && (
        <View style={styles.counter}>
          <foodDrawings.carrot width={24} height={24} color={colors.brandPrimary} />
          <Text
            text={`${count} ${translate(`tastara.homeScreen.${count === 1 ? 'foodCounterLabel' : 'foodsCounterLabel'}`)}`}
            style={styles.count}
          />
        </View>
      )}
    </Pressable>
  )
}

const { colors, text } = aeroTheme

/**
 * `minHeight` keeps the row from shrinking below 44 without the counter, and `flexWrap` lets the
 * counter drop below a long title.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: 12,
    marginHorizontal: 20,
  },
  pressed: { opacity: 0.7 },
  title: { flexShrink: 1, color: colors.brandPrimary },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { ...text.semibold.base, color: colors.brandPrimary },
})
