/*
 * Shows the one allergen food that the store currently puts forward, with a link to the others.
 * The food comes from the store and not from needs, which only decides whether a placeholder or a
 * retry strip is shown. Presses and the way to more allergens are handed to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { selectChoice } from '@/common/skill-choice'
import type { Known, SkillFoodOption } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { aeroTheme, RetryStrip, Text } from '@/ui'
import { FoodPlaceholder } from '../foodRows'
import { FoodChoice } from './FoodChoice'
import { MoreLink } from './MoreLink'

interface NewAllergensProps {
  /** What has to be known before one is proposed. */
  needs: Known<unknown>
  triedIds: readonly string[]
  width: number
  onPress: (food: SkillFoodOption) => void
  onMore: () => void
}

/** One allergen at a time: the food that would begin its series, and the way to the others. */
export function NewAllergens({ needs, triedIds, width, onPress, onMore }: NewAllergensProps) {
  // May be missing. While needs loads, a placeholder then takes its place; after a failure the
  // retry strip shows with or without a food; once all is known and there is still none, only the
  // title and the link remain.
  const { displayedAllergenFood: food } = useAppSelector(selectChoice)
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" tx="tastara.addFoods.newAllergens" style={styles.title} />
      {needs.state === 'loading' && !food && <FoodPlaceholder width={width} />}
      {needs.state === 'failed' && (
        <RetryStrip text={translate('tastara.addFoods.allergensNotLoaded')} onRetry={needs.retry} />
      )}
      {food && <FoodChoice food={food} width={width} isTried={triedIds.includes(food.sys.id)} onPress={onPress} />}
      <MoreLink tx="tastara.addFoods.exploreMoreAllergens" onPress={onMore} />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 16, marginBottom: 24 },
  title: { ...aeroTheme.text.semibold.xl, color: aeroTheme.colors.brandPrimary },
})
