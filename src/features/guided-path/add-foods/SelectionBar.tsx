/*
 * Sums up the chosen foods in a bar with a count and a strip that can be opened to take foods out
 * again. It reads both lists of the choice from the store, so a food added or removed elsewhere
 * shows here without props. Removing goes through removeFood, which changes the store, and the bar
 * then draws itself anew. Pages put their own buttons below the strip as children.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import Info from 'lucide-react-native/icons/info'
import X from 'lucide-react-native/icons/x'
import { type ReactNode, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { selectChoice } from '@/common/skill-choice'
import type { SkillFoodOption } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { isAllergenFood } from '@/model/path'
import { aeroTheme, Image, imageRegistry, Standing, Text } from '@/ui'
import { removeFood } from './choosing'
import { smallPicture } from './foodOptions'

const { colors, text } = aeroTheme

/**
 * A food that begins a series counts even if its own attributes name no allergen. FoodChoice marks
 * its cards by the same test, so the two should change together.
 */
const bearsAllergen = (food: SkillFoodOption) => Boolean(food.serieId) || isAllergenFood(food)

/** What is chosen so far, at the foot of the pages of foods. */
export function SelectionBar({ children }: { children?: ReactNode }) {
  const { selectedFoods, selectedAllergenFoods } = useAppSelector(selectChoice)
  const [isWanted, setIsWanted] = useState(false)
  const { bottom } = useSafeAreaInsets()
  useLanguage()
  // Allergens come first: the food of the series, then other foods that bear an allergen, then the
  // rest. The two filters are opposites, so no selected food is lost or counted twice. If the
  // second of two selected foods bears an allergen, it moves ahead of the first.
  const chosen = [
    ...selectedAllergenFoods,
    ...selectedFoods.filter(isAllergenFood),
    ...selectedFoods.filter((food) => !isAllergenFood(food)),
  ]
  const count = chosen.length
  // Derived from both, so the strip is already closed in the render where the last food goes. The
  // reset below runs during render, which React allows for a component's own state; its condition
  // is false the next time, so it doesn't loop.
  const isOpen = isWanted && count > 0
  // The strip closes when nothing is left, and stays closed.
  if (isWanted && count === 0) setIsWanted(false)

  // The bottom padding is the larger of the inset and 16: an inset of 34 gives 34, and none gives
  // 16.
  return (
    <Standing style={[styles.bar, { paddingBottom: Math.max(bottom, 16) }]}>
      <View style={styles.head}>
        <Text
          aria-live="polite"
          text={
            count === 1
              ? translate('tastara.addFoods.oneFoodSelected')
              : translate('tastara.addFoods.xFoodsSelected', { count })
          }
          style={styles.count}
        />
        {count > 0 && (
          <Pressable
            accessibilityRole="button"
            aria-expanded={isOpen}
            hitSlop={16}
            onPress={() => setIsWanted(!isOpen)}
            style={styles.toggle}
          >
            <Text tx={isOpen ? 'tastara.addFoods.seeLess' : 'tastara.addFoods.seeMore'} style={styles.toggleText} />
            <ChevronUp size={18} color={colors.brandPrimary} style={isOpen && styles.turned} />
          </Pressable>
        )}
      </View>
      {isOpen && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.foods}
        >
          {chosen.map((food) => (
            <ChosenFood key={food.sys.id} food={food} />
          ))}
        </ScrollView>
      )}
      {children}
    </Standing>
  )
}

/**
 * The food's serieId decides what removal does: with one, the whole allergen choice is cleared,
 * otherwise only this food leaves the selected ones.
 */
const ChosenFood = ({ food }: { food: SkillFoodOption }) => (
  <View style={styles.food}>
    <Image uri={smallPicture(food)} source={imageRegistry.foodIconPlaceholder} style={styles.picture} />
    {bearsAllergen(food) && (
      <View style={styles.mark}>
        <Info size={12} color="#FFFFFF" />
      </View>
    )}
    <Pressable
      accessibilityRole="button"
      aria-label={translate('spoken.remove', { name: food.title })}
      hitSlop={16}
      onPress={() => removeFood(food)}
      style={styles.remove}
    >
      <X size={14} color={colors.brandPrimary} />
    </Pressable>
    <Text numberOfLines={1} text={food.title} style={styles.name} />
  </View>
)

/**
 * Shared by the allergen mark and the remove button, which add their own place and colours. The
 * const assertion keeps 'absolute' and 'center' as literals, as the style types demand.
 */
const dot = {
  position: 'absolute',
  width: 20,
  height: 20,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
} as const

/**
 * Some numbers depend on each other. The strip's margin of -20 undoes the bar's padding, so that
 * foods scroll to the screen's edges, and the padding of 20 inside lines the first one up again.
 * The remove button rises 4 above its food, which the 6 of top padding leaves room for.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  count: { flexShrink: 1, ...text.semibold.base, color: colors.brandPrimary },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { ...text.regular.sm, color: colors.brandPrimary },
  turned: { transform: [{ rotate: '180deg' }] },
  strip: { height: 100, marginHorizontal: -20 },
  foods: { gap: 12, paddingHorizontal: 20, paddingTop: 6 },
  food: { width: 72, alignItems: 'center', gap: 4 },
  picture: { width: 60, height: 60, borderRadius: 30, borderWidth: 1, borderColor: colors.borderPrimary },
  mark: { ...dot, top: 42, left: 4, backgroundColor: colors.warningPrimary },
  remove: {
    ...dot,
    top: -4,
    right: 2,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  name: { ...text.regular.xs, color: colors.textLighter },
})
