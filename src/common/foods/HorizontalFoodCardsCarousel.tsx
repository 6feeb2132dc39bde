import { ScrollView, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { Routes, useNavigation } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'
import { Text, tw } from '@/ui'
import { FoodIcon } from './FoodIcon'

interface HorizontalFoodCardsCarouselProps {
  carouselleTitle: string
  arrayOfItems: readonly PickedFood[]
  /** Left of the title and the first food. */
  inset?: number
}

/** Foods in a row. Each opens a page of its own, from which the parent comes back here. */
export function HorizontalFoodCardsCarousel(props: HorizontalFoodCardsCarouselProps) {
  const { carouselleTitle, arrayOfItems, inset = 16 } = props
  const { push } = useNavigation()
  const { markOfFood } = useReactionMarks()
  if (arrayOfItems.length === 0) return null
  return (
    <View style={styles.section}>
      <Text
        accessibilityRole="header"
        text={carouselleTitle}
        style={[tw('font-sofia-bold text-base text-primary'), { paddingHorizontal: inset }]}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, { paddingLeft: inset }]}
      >
        {arrayOfItems.map((food) => (
          <FoodIcon
            key={food.id}
            title={food.title}
            image={food.image}
            reaction={markOfFood(food)}
            onPress={() => push(Routes.food, { screen: Routes.foodDetails, params: food })}
          />
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingTop: 24 },
  // The last tile brings some room of its own.
  row: { paddingRight: 4 },
})
