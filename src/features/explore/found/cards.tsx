/*
 * Draws the cards for the four kinds of result. Foods and meals map their record onto ready-made
 * cards of the UI library, whereas guides and articles share `FoundPage`, a picture that fills the
 * card and bears the title over a shade. A food card opens its food and looks up its reaction by
 * itself. The other three get `onPress` from their caller, who knows the finder and the position
 * that a click report needs.
 */
import { memo } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import type { ArticleCard, GuideCard } from '@/content'
import { mayContainAllergen } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import type { FoodCard, RecipeCard } from '@/model/records'
import { AeroFoodCard, AeroMealCard, aeroTheme, Image, type ReactionMark, Shade, Text } from '@/ui'
import { openFood, pictureOfArticle, titleOfArticle } from './open'

interface FoundFoodProps {
  food: FoodCard
  width: number
  titleLines?: number
}

/**
 * `memo` compares props by reference, which works because only the record and plain numbers come
 * in; a callback made anew on each render would defeat it. An own food passes no picture, and one
 * without categories passes no `foodType`.
 */
export const FoundFood = memo(function FoundFood({ food, width, titleLines }: FoundFoodProps) {
  const { markOfFood } = useReactionMarks()
  return (
    <AeroFoodCard
      width={width}
      title={food.title}
      titleLines={titleLines}
      src={isOwnFood(food) ? undefined : food.image.sizes.lg}
      foodType={food.categories[0]?.name}
      isAllergen={mayContainAllergen(food)}
      reaction={markOfFood(food)}
      onPress={() => openFood(food)}
    />
  )
})

interface FoundMealProps {
  meal: RecipeCard
  width: number
  reaction: ReactionMark | undefined
  onPress: () => void
}

/**
 * The reaction comes from outside, because the caller looks up the marks of all its meals
 * together.
 */
export const FoundMeal = ({ meal, width, reaction, onPress }: FoundMealProps) => (
  <AeroMealCard
    square
    width={width}
    src={meal.image.sizes.lg}
    title={meal.title}
    reaction={reaction}
    onPress={onPress}
  />
)

interface FoundPageProps {
  title?: string
  /**
   * Serves as the recycling key too, so that a reused image view doesn't go on showing another
   * card's picture while this one loads.
   */
  picture: string
  width: number
  height: number
  /** Dark pictures bear a light title at their foot. */
  isDark?: boolean
  onPress: () => void
}

/** A picture that bears its title. */
const FoundPage = ({ title, picture, width, height, isDark = false, onPress }: FoundPageProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.card,
      { width, height, justifyContent: isDark ? 'flex-end' : 'flex-start' },
      pressed && styles.pressed,
    ]}
  >
    <Image uri={picture} recyclingKey={picture} style={StyleSheet.absoluteFill} />
    {isDark ? (
      <Shade from="bottom" reach={0.7} strength={0.75} />
    ) : (
      <Shade from="top" ink="light" reach={0.6} strength={0.95} />
    )}
    <Text numberOfLines={3} text={title} style={[styles.title, isDark && styles.light]} />
  </Pressable>
)

/**
 * What both kinds of page take from outside. The height is missing because a guide derives it from
 * its width, while an article adds it to its own props.
 */
type Size = Pick<FoundPageProps, 'width' | 'onPress'>

/**
 * Guides are square: a width of 160 gives a height of 160. `isDark` stays false, so the title
 * stands at the top over a light shade.
 */
export const FoundGuide = ({ guide, ...size }: Size & { guide: GuideCard }) => (
  <FoundPage {...size} height={size.width} title={guide.title} picture={guide.coverImage.sizes.lg} />
)

/**
 * `isDark` moves the title to the foot, in white over a shade that rises from the bottom.
 */
export const FoundArticle = ({ article, ...size }: Size & { article: ArticleCard; height: number }) => (
  <FoundPage {...size} isDark title={titleOfArticle(article)} picture={pictureOfArticle(article)} />
)

const { colors, text } = aeroTheme
/**
 * `overflow: 'hidden'` clips the picture, which is laid over the whole card, to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundTertiary,
  },
  pressed: { opacity: 0.8 },
  title: { ...text.bold.base, fontSize: 15, lineHeight: 20, color: colors.brandPrimary },
  light: { color: '#FFFFFF' },
})
