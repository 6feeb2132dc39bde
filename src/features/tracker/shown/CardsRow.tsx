/*
 * Draws headed rows of food and meal cards that scroll sideways. The cards take what `FoodOf` and
 * `MealOf` return, so a missing food or meal means that it is still loading and a placeholder of
 * about the same shape stands in. Once it is there, the card adds the reaction mark that
 * `useReactionMarks` finds for it.
 */
import type { ComponentType, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import type { TranslationKey } from '@/i18n'
import { possibleAllergensIn } from '@/model/allergens'
import { AeroFoodCard, AeroMealCard, AeroSkeletonView, aeroTheme, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import type { FoodOf, MealOf } from './foods'

type LineIcon = ComponentType<{ size: number; color: string }>

export const SectionHeading = ({ Icon, tx }: { Icon?: LineIcon; tx: TranslationKey }) => (
  <View style={styles.heading}>
    {Icon && <Icon size={20} color={colors.brandPrimary} />}
    <Text accessibilityRole="header" tx={tx} style={styles.title} />
  </View>
)

/** A heading and a row of cards that scrolls sideways. */
export const CardsRow = ({ Icon, tx, children }: { Icon?: LineIcon; tx: TranslationKey; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.inset}>
      <SectionHeading Icon={Icon} tx={tx} />
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {children}
    </ScrollView>
  </View>
)

/** Two cards and a gap fill the width. */
export const useCardWidth = () => (useFrameWidth() - 56) / 2

/**
 * Mimics a card as a picture with a line of text below. With the gap of 8 it is `height` + 25
 * high.
 */
const Placeholder = ({ width, height }: { width: number; height: number }) => (
  <View style={styles.placeholder}>
    <AeroSkeletonView width={width} height={height} borderRadius={16} backgroundColor={colors.backgroundTertiary} />
    <AeroSkeletonView width={width} height={17} borderRadius={9} backgroundColor={colors.backgroundTertiary} />
  </View>
)

interface FoodCardProps {
  food: ReturnType<FoodOf>
  width: number
  isTried?: boolean
  isFavourite?: boolean
  /**
   * The heart is shown where this is given; `isFavourite` alone doesn't bring it up.
   */
  onFavouritePress?: () => void
  onPress: () => void
  onDelete?: () => void
}

/**
 * `heart` gathers what is left of the props, `isFavourite` and `onFavouritePress`, and hands both
 * on.
 */
export function LoggedFoodCard({ food, width, isTried, onPress, onDelete, ...heart }: FoodCardProps) {
  const { markOfFood } = useReactionMarks()
  // Has to stay below the hook, which must run on every render, loaded or not. At a width of 150
  // the picture's place is 132 high.
  if (!food) return <Placeholder width={width} height={0.88 * width} />
  return (
    <AeroFoodCard
      {...heart}
      showFavouriteButton={Boolean(heart.onFavouritePress)}
      src={food.image?.sizes?.xl}
      width={width}
      title={food.title}
      foodType={food.categories?.[0]?.name}
      isTried={isTried}
      isAllergen={possibleAllergensIn(food).length > 0}
      reaction={markOfFood(food)}
      expandBadges
      onPress={onPress}
      onDeletePress={onDelete}
    />
  )
}

interface MealCardProps {
  meal: ReturnType<MealOf>
  width: number
  isTried?: boolean
  onPress: () => void
  onDelete: () => void
}

export function LoggedMealCard({ meal, width, isTried, onPress, onDelete }: MealCardProps) {
  const { markOfMeal } = useReactionMarks()
  // Below the hook for the same reason as in `LoggedFoodCard`.
  if (!meal) return <Placeholder width={width} height={124} />
  return (
    <AeroMealCard
      square
      width={width}
      src={meal.image?.sizes.xl}
      title={meal.title}
      isTried={isTried}
      reaction={markOfMeal(meal)}
      onPress={onPress}
      closeButton
      closeButtonOnPress={onDelete}
    />
  )
}

const { colors, text } = aeroTheme

/**
 * `useCardWidth` counts on these numbers: its 56 is the padding of 20 on both sides plus the gap
 * of 16. In a frame of 376 each card gets (376 - 56) / 2 = 160. Change them together, or two cards
 * no longer fill the width.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  inset: { paddingHorizontal: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.semibold.lg, color: colors.brandPrimary },
  cards: { gap: 16, paddingHorizontal: 20 },
  placeholder: { gap: 8 },
})
