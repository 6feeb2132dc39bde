/*
 * Draws one card of the stack: a picture, the title with its number of foods, and marks laid over
 * the picture. A press on the card or on the options goes to the parent with the recipe, while the
 * heart reads and changes the favourite by itself. A series has neither heart nor options and
 * shows its number of days where a meal shows its cooking time. The stack takes its height from
 * `CARD_HEIGHT`.
 */
import Clock from 'lucide-react-native/icons/clock'
import { memo } from 'react'
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { ReactionBadge } from '@/common/babies'
import { useIsFavouriteRecipe, useToggleFavouriteRecipe } from '@/common/recipes'
import { tellIfRefused } from '@/common/tellIfRefused'
import type { ChapterMeal } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { getImageUrl } from '@/model/records'
import { aeroTheme, growth, Image, Text } from '@/ui'
import { FavouriteButton } from '@/ui/cards/cardButtons'
import { FoodCount } from '../FoodCount'
import { SerieBadge } from '../serie/SerieBadge'

/**
 * Used three times: for the picture itself, for the height of the card and for the place of the
 * options button. At a font scale of 1 the card is 190 + 120 = 310 high; beyond `growth.mark` it
 * grows no further, as the title and the cooking time stop there too.
 */
const PICTURE = 190

/** The words below the picture grow with the phone's text. */
export const CARD_HEIGHT = PICTURE + 120 * Math.min(PixelRatio.getFontScale(), growth.mark)

interface CarouselRecipeItemProps {
  /**
   * `isFromSerie` tells the two kinds apart, and `allRecipes` is read for a series alone.
   */
  recipe: ChapterMeal
  /**
   * Both callbacks are given the recipe, so the parent can pass the same two functions to every
   * card and `memo` can skip the cards whose props are unchanged.
   */
  onOpenRecipe: (recipe: ChapterMeal) => void
  onOptions: (recipe: ChapterMeal) => void
}

/** A meal of the chapter, or the series of an allergen that can be begun. */
export const CarouselRecipeItem = memo(function CarouselRecipeItem(props: CarouselRecipeItemProps) {
  const { recipe, onOpenRecipe, onOptions } = props
  const { title, featureImage, foodsCollection, cookTime } = recipe
  // Its result isn't used. The card needs a subscription of its own, because `memo` holds back a
  // parent's render when just the language has changed.
  useLanguage()
  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" onPress={() => onOpenRecipe(recipe)} style={styles.fill}>
        <View style={styles.picture}>
          <Image uri={getImageUrl(featureImage, '?w=480&h=285')} style={StyleSheet.absoluteFill} />
        </View>
        <View style={styles.words}>
          <FoodCount count={foodsCollection?.items.length} />
          <Text numberOfLines={2} maxFontSizeMultiplier={growth.mark} text={title} style={styles.title} />
        </View>
        <View style={styles.marks}>
          {recipe.isFromSerie ? (
            <SerieBadge title={translate('common.daySeries', { days: recipe.allRecipes.length })} />
          ) : cookTime ? (
            <View style={styles.pill}>
              <Clock size={14} color={colors.brandPrimary} />
              <Text maxFontSizeMultiplier={growth.mark} text={cookTime} style={styles.time} />
            </View>
          ) : null}
          <ReactionBadge meal={recipe} />
        </View>
      </Pressable>
      {!recipe.isFromSerie && (
        <>
          <View style={styles.heart}>
            <Heart id={recipe.sys.id} title={title} />
          </View>
          <View style={styles.options}>
            <ActionsButton name={title} size={36} onPress={() => onOptions(recipe)} />
          </View>
        </>
      )}
    </View>
  )
})

/**
 * A component of its own, so that a series, which has no heart, doesn't run these hooks, and a
 * change of the favourite needn't draw the whole card again.
 */
function Heart({ id, title }: { id: string; title: string }) {
  const isFavourite = useIsFavouriteRecipe(id)
  const toggle = useToggleFavouriteRecipe()
  const press = async () => {
    // `toggle` is told the state on show and works from that. Its outcome goes to `tellIfRefused`
    // together with a label that holds the id.
    tellIfRefused(await toggle({ id, title, isFavourite }), `heart ${id}`)
  }
  return <FavouriteButton title={title} isFavourite={isFavourite} onPress={press} />
}

const { colors, text } = aeroTheme

/**
 * The numbers keep the buttons free: the options reach 6 + 36 = 42 in from the right, within the
 * 48 that `words` leaves, and `marks` stops 56 from the right, before the heart. The options begin
 * at 190 + 6 = 196, just below the picture.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  fill: { flex: 1 },
  picture: { height: PICTURE, backgroundColor: colors.backgroundTertiary },
  words: { flex: 1, gap: 8, padding: 16, paddingRight: 48 },
  title: { ...text.bold.lg, lineHeight: 24, color: colors.brandPrimary },
  marks: { position: 'absolute', top: 12, left: 12, right: 56, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  pill: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 999,
    backgroundColor: colors.backgroundPrimary,
  },
  time: { ...text.regular.sm, color: colors.brandPrimary },
  heart: { position: 'absolute', top: 12, right: 12 },
  options: { position: 'absolute', top: PICTURE + 6, right: 6 },
})
