/*
 * Draws one day of the plan: a heading with the day's name, then its meals side by side or a line
 * saying there are none. While the day is being filled the plus leaves the heading, and a tile
 * with a plus stands after the last meal, or alone on an empty day. The row decides nothing about
 * a meal itself: the caller's renderMeal draws it, and a press on the plus hands the whole day
 * back through onFill.
 */
import Plus from 'lucide-react-native/icons/plus'
import { memo, type ReactElement } from 'react'
import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import type { MealPlanRecipe } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'
import type { PlannedDay } from './plannedDays'
import { TILE } from './tile'

interface DayRowProps {
  day: PlannedDay
  /** Its meals are being chosen. */
  isFilling: boolean
  /**
   * Gets the day as an argument, so one function can serve all rows and memo isn't undone by a new
   * closure for every row.
   */
  onFill: (day: PlannedDay) => void
  /** Draws the meals again only when it is another function. */
  renderMeal: (meal: MealPlanRecipe, date: string) => ReactElement
}

/**
 * Memo compares the props by identity, so whatever renderMeal reads from outside has to give a new
 * function when it changes, or the meals stay as they were drawn.
 */
export const DayRow = memo(function DayRow({ day, isFilling, onFill, renderMeal }: DayRowProps) {
  const { dayName, date, meals } = day
  useLanguage()
  const name = translate(`tastara.weekDays.${dayName}`)
  return (
    <View style={styles.day}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" text={name} style={styles.name} />
        {!isFilling && (
          <Pressable
            accessibilityRole="button"
            aria-label={translate('tastara.addMealsToDay', { day: name })}
            hitSlop={8}
            onPress={() => onFill(day)}
            style={({ pressed }) => [styles.plus, pressed && styles.pressed]}
          >
            <Plus size={20} color={colors.brandPrimary} />
          </Pressable>
        )}
      </View>
      {meals.length > 0 ? (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={meals}
          keyExtractor={({ sys }) => `${sys.id}-${date}`}
          renderItem={({ item }) => renderMeal(item, date)}
          ListFooterComponent={isFilling ? <Place /> : null}
          contentContainerStyle={styles.meals}
        />
      ) : isFilling ? (
        <View style={styles.meals}>
          <Place />
        </View>
      ) : (
        <Text tx="tastara.noMealsPlannedToday" style={styles.none} />
      )}
    </View>
  )
})

/** Where the next meal will stand. */
const Place = () => (
  <View aria-hidden style={TILE}>
    <View style={styles.plus}>
      <Plus size={20} color={colors.brandPrimary} />
    </View>
  </View>
)

/**
 * Has to stand before the styles, which read it while the module loads; the components above read
 * it only when they render.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  day: { paddingBottom: 24 },
  heading: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
  name: { ...text.semibold.lg, color: colors.brandPrimary },
  plus: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  pressed: { opacity: 0.6 },
  meals: { gap: 16, paddingHorizontal: 20 },
  none: { ...text.regular.base, paddingHorizontal: 20, textAlign: 'center', color: colors.textDisabled },
})
