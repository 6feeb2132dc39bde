import { StyleSheet, View } from 'react-native'
import type { SkillFoodOption } from '@/core/rest'
import { AeroSkeletonView, aeroTheme } from '@/ui'

export type FoodsRow<Food = SkillFoodOption> = { id: string; kind: 'foods'; foods: readonly Food[] }

/** Two foods to a row. The ids tell equal foods of two lists apart. */
export const rowsOfFoods = <Food,>(list: string, foods: readonly Food[]): FoodsRow<Food>[] =>
  foods.flatMap((_, index) =>
    index % 2 ? [] : { id: `${list} ${index}`, kind: 'foods', foods: foods.slice(index, index + 2) },
  )

export type PlaceholderRow = { id: string; kind: 'placeholder' }

export const placeholders = (list: string, count: number): PlaceholderRow[] =>
  Array.from({ length: count }, (_, index) => ({ id: `${list} ${index}`, kind: 'placeholder' }))

/** As high as the food that is still to come, so that nothing moves when it does. */
export const FoodPlaceholder = ({ width }: { width: number }) => (
  <View aria-busy style={styles.food}>
    <AeroSkeletonView width={width} height={0.88 * width} borderRadius={16} backgroundColor={grey} />
    <AeroSkeletonView width={width * 0.7} height={20} borderRadius={6} backgroundColor={grey} />
    <AeroSkeletonView width={width * 0.4} height={16} borderRadius={6} backgroundColor={grey} />
  </View>
)

/** Two foods that are still to come. */
export const Placeholder = ({ width }: { width: number }) => (
  <View style={styles.row}>
    <FoodPlaceholder width={width} />
    <FoodPlaceholder width={width} />
  </View>
)

const grey = aeroTheme.colors.backgroundTertiary

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  food: { gap: 8 },
})
