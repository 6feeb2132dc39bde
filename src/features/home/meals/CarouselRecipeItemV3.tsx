/*
 * Draws the card of one meal: picture, title and badges in one large press area that opens the
 * meal, with an options button laid over the corner. Two flags worked out from the meal steer all
 * of it: whether it waits for an earlier meal, and whether it belongs to a series. The card keeps
 * no state and hands the meal back through its callback.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { ReactionBadge } from '@/common/babies'
import { openMeal } from '@/common/path'
import { useLanguage } from '@/i18n'
import { getImageUrl } from '@/model/records'
import { AeroStatusBadgeComponent, aeroTheme, growth, Image, Text } from '@/ui'
import type { HomeRecipeItem } from './homeMeals'

interface CarouselRecipeItemV3Props {
  recipe: HomeRecipeItem
  /**
   * Puts the word beside the badge. A completed meal of a series that isn't among the tried ones
   * gets the badge without text.
   */
  isTried: boolean
  onOptions: (recipe: HomeRecipeItem) => void
}

/** One meal of the stack. One that has to wait for an earlier meal of its series can only be looked at. */
export function CarouselRecipeItemV3({ recipe, isTried, onOptions }: CarouselRecipeItemV3Props) {
  useLanguage()
  // Planned meals have no such field, so the check of the kind has to come first for the types to
  // hold.
  const isWaiting = !recipe.isFromMealPlan && recipe.disabled
  const isFromSerie = !recipe.isFromMealPlan && recipe.isFromSerie
  // The options button is a sibling of the large Pressable, not its child, so that pressing it
  // doesn't open the meal too. A waiting meal has neither.
  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" disabled={isWaiting} onPress={() => openMeal(recipe)} style={styles.fill}>
        <Image uri={getImageUrl(recipe.featureImage, '?w=480&h=285')} style={styles.picture} />
        <View style={[styles.title, isFromSerie && styles.belowPill]}>
          {isFromSerie && (
            <View style={styles.pill}>
              <Text
                maxFontSizeMultiplier={growth.mark}
                tx="tastara.homeScreen.allergenIntroduction"
                style={styles.pillText}
              />
            </View>
          )}
          <Text numberOfLines={2} text={recipe.title} style={styles.name} />
        </View>
        <View style={styles.badges}>
          {(isTried || (isFromSerie && recipe.status === 'completed')) && (
            <AeroStatusBadgeComponent status="tried" withText={isTried} />
          )}
          <ReactionBadge meal={recipe} />
        </View>
      </Pressable>
      {!isWaiting && (
        <View style={styles.options}>
          <ActionsButton name={recipe.title} size={36} onPress={() => onOptions(recipe)} />
        </View>
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The pill starts 16 above the title block and so overlaps the picture; the top padding of 24 then
 * keeps the name clear of its lower part.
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
  picture: { flex: 1, backgroundColor: colors.backgroundTertiary },
  title: { minHeight: 76, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  belowPill: { paddingTop: 24 },
  name: { ...text.semibold.base, lineHeight: 22, color: colors.brandPrimary },
  pill: {
    position: 'absolute',
    top: -16,
    left: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 3,
    borderRadius: 999,
    borderColor: colors.backgroundPrimary,
    backgroundColor: colors.warningSecondary,
  },
  pillText: { ...text.semibold.sm, color: colors.brandPrimary },
  badges: { position: 'absolute', top: 12, left: 12, flexDirection: 'row', gap: 4 },
  options: { position: 'absolute', top: 12, right: 12 },
})
