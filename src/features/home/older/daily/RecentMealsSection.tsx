import { ScrollView, StyleSheet, View } from 'react-native'
import { openMeal } from '@/common/path'
import { useGetRecentMealsQuery } from '@/core/rest'
import { aeroTheme, Text } from '@/ui'
import { ListItem } from '../ListItem'

/** The meals that the baby had last. */
export function RecentMealsSection({ babyId }: { babyId: string }) {
  const { currentData: meals = [] } = useGetRecentMealsQuery(babyId)
  if (meals.length === 0) return null
  return (
    <View>
      <Text accessibilityRole="header" tx="orvanta.recentMeals.title" style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {meals.map((meal) => (
          <ListItem key={meal.sys.id} meal={meal} onPress={() => openMeal(meal)} />
        ))}
      </ScrollView>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  title: { ...text.bold.xl, marginHorizontal: 20, marginBottom: 16, color: colors.brandPrimary },
  row: { paddingHorizontal: 20, gap: 16 },
})
