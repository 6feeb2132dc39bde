/*
 * Shows the baby's latest meals as a row of cards to scroll sideways, and nothing if there are
 * none. The cards get the filled meals, while a tap opens the meal as the query gave it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { openMeal } from '@/common/path'
import { useMealContents } from '@/common/recipes'
import { type OrvantaRecipe, useGetRecentMealsQuery } from '@/core/rest'
import { aeroTheme, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { ListItem } from '../ListItem'

const MARGIN = 20
const WIDEST = 325
/** Of the next card, to show that there is one. */
const IN_SIGHT = 24

/**
 * One array for all renders: a new [] each time would look like a changed list to useMealContents.
 */
const NO_MEALS: OrvantaRecipe[] = []

/** The meals that the baby had last. */
export function RecentMealsSection({ babyId }: { babyId: string }) {
  const { currentData: meals = NO_MEALS } = useGetRecentMealsQuery(babyId)
  const { fill } = useMealContents(meals)
  const room = useFrameWidth() - 2 * MARGIN
  if (meals.length === 0) return null
  // A lone card may take the whole room; several leave a strip for the next one. On a frame of 320
  // the room is 280, so one card is 280 wide and several are 256. On wide frames 325 is the limit.
  const width = Math.min(WIDEST, meals.length > 1 ? room - IN_SIGHT : room)
  return (
    <View>
      <Text accessibilityRole="header" tx="orvanta.recentMeals.title" style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {meals.map((meal) => (
          <ListItem key={meal.sys.id} meal={fill(meal)} width={width} onPress={() => openMeal(meal)} />
        ))}
      </ScrollView>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  title: { ...text.bold.xl, marginHorizontal: MARGIN, marginBottom: 16, color: colors.brandPrimary },
  row: { paddingHorizontal: MARGIN, gap: 16 },
})
