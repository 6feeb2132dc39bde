/*
 * Fetches the food of the day and shows it as one large item, under a header that leads to all
 * foods. Until the food is there, nothing is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { useGetFoodOfTheDayQuery } from '@/core/rest'
import { translate } from '@/i18n'
import { SectionHeader } from '@/ui'
import { FoodItem } from './FoodItem'
import { A_DAY_OPEN } from './pollingInterval'

/** One food for each day, the same for every baby. */
export function SuggestedFoodsCarousel() {
  // The query takes no argument, hence the undefined: the polling options have to come second.
  const { currentData: food } = useGetFoodOfTheDayQuery(undefined, A_DAY_OPEN)
  if (!food) return null
  const { square, md, lg, xl } = food.image.sizes
  // The picture sizes are tried in order, the square one first, and an empty address is passed
  // over like a missing one.
  return (
    <View style={styles.section}>
      <SectionHeader sectionTitle={translate('orvanta.suggestedFoods')} onPress={() => navigate(Routes.foods)} />
      <FoodItem
        food={food}
        title={food.title}
        category={food.categories[0]?.name ?? ''}
        image={square || md || lg || xl || ''}
        onPress={() => navigate(Routes.food, { screen: Routes.foodDetails, params: food })}
      />
    </View>
  )
}

const styles = StyleSheet.create({ section: { marginHorizontal: 20, gap: 16 } })
