/*
 * Shows a week of the plan in one of three modes: looking at it, filling one day, or choosing
 * meals to shop for. The plan, the offset and today go through plannedWeek into days, from which
 * the header, the rows and the footer are all drawn. The day being filled is kept in the store and
 * looked up among these days by its date. What useShopping has chosen marks the third mode, which
 * goes before filling at the bottom of the page. Turning to another week ends the filling and
 * scrolls to the first meal.
 */
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import { type ReactElement, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { LeftOut } from '@/common/reactions/LeftOut'
import { MealsNotKnown } from '@/common/recipes'
import { clearMealPlanSelectedDay, setMealPlanSelectedDay } from '@/common/skill-choice'
import { useSeenAgain } from '@/core/navigation'
import { dataOf, type MealPlanRecipe } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { mealHolds } from '@/model/allergens'
import { dateOfCalendarKey, getCalendarKey } from '@/model/days'
import { weekOffsetOf } from '@/model/weeks'
import { AeroButton, aeroTheme, growth, Loading, LoadingFailed, Standing, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { DayRow } from './DayRow'
import { MealPicker } from './MealPicker'
import { PlannedMeal } from './PlannedMeal'
import { mealsToShopFor, type PlannedDay, plannedWeek } from './plannedDays'
import { usePlan, usePlanMarks } from './usePlan'
import { type ToList, useShopping } from './useShopping'
import { WeekHeader } from './WeekHeader'

interface MealPlanWeekProps {
  /** In its tab the plan can be shopped for. */
  isTab?: boolean
  /** The skill that the plan is made for. */
  skillId?: string
  /** A day of the week that shows first: "yyyy-MM-dd". */
  initialStartDate?: string
  onNavigateToShoppingList?: ToList
  /** Above the days. */
  header?: ReactElement
  /** At the end of the page, while no day is being filled. */
  footer?: (days: readonly PlannedDay[]) => ReactElement
}

/** The baby's meals of a week. */
export function MealPlanWeek(props: MealPlanWeekProps) {
  const { isTab = false, skillId, initialStartDate, onNavigateToShoppingList, header, footer } = props
  // Counted in weeks from the current one, which is 0. The start date is read at the first render
  // only; another one passed later doesn't turn the page.
  const [offset, setOffset] = useState(() => (initialStartDate ? weekOffsetOf(initialStartDate) : 0))
  // Kept as a key and not as a date object: setting the same key again is no change, so today and
  // the days made from it stay the same objects and the rows needn't be drawn again.
  const [day, setDay] = useState(() => getCalendarKey())
  const today = useMemo(() => dateOfCalendarKey(day), [day])
  // Left open over a Sunday it moves on to the new week, unless the parent has turned to another.
  useSeenAgain(() => offset === 0 && setDay(getCalendarKey()))
  const selected = useAppSelector(({ stages }) => stages.mealPlanSelectedDay)
  const dispatch = useAppDispatch()
  // The rest object is new at each render, so the callbacks below depend on its members and not on
  // edits itself.
  const { plan, contents, ...edits } = usePlan(skillId)
  const marks = usePlanMarks()
  // It is chosen itself, not its length, that tells whether shopping is under way: with the last
  // meal unticked the list is empty but still there, so the panel stays open with its button
  // disabled.
  const { chosen, leftOut, begin, toggle, end, isSending, send } = useShopping(skillId, onNavigateToShoppingList)
  useLanguage()

  const { changing, remove } = edits
  const { tried, markOfMeal, allergies, avoided, doubt } = marks
  const planned = dataOf(plan)
  const days = useMemo(() => plannedWeek(planned, offset, today), [planned, offset, today])
  // A selected date outside the week shown finds no day, and so no picker opens. As the result is
  // one of the objects in days, the rows can be compared with it by identity.
  const filled = days.find(({ date }) => date === selected.date)

  const list = useRef<FlatList<PlannedDay>>(null)
  // An index of -1 means there is no such day, and while the list isn't drawn its ref is empty;
  // both leave the page as it is. A viewPosition of 0 puts the row at the top edge, 0.1 a little
  // below it.
  const scrollTo = useEffectEvent((index: number, viewPosition: number) => {
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition, animated: true })
  })
  // A week begins with its first meal; a plan that comes later leaves the page where the parent has it by then.
  const firstMeal = useEffectEvent(() => days.findIndex(({ meals }) => meals.length > 0))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every week
  useEffect(() => {
    // Runs on opening as well, so a day still selected from an earlier visit doesn't open the
    // picker.
    dispatch(clearMealPlanSelectedDay())
    // Looked up before the timer starts. If the first meal is on the third day this is 2; if days
    // has no meals yet it is -1, and even a plan that arrives within the 100 ms no longer moves
    // the page.
    const index = firstMeal()
    const timer = setTimeout(() => scrollTo(index, 0.1), 100)
    // Turning again within 100 ms, or leaving, drops the scroll that was meant for the former
    // week.
    return () => clearTimeout(timer)
  }, [offset, dispatch])
  // The panel that fills a day leaves room for little more than that day.
  const filledIndex = filled ? days.indexOf(filled) : -1
  // Depends on the index and not on the day: each meal added makes a new day object, which would
  // otherwise scroll the page again during filling.
  useEffect(() => {
    const timer = setTimeout(() => scrollTo(filledIndex, 0), 100)
    return () => clearTimeout(timer)
  }, [filledIndex])

  // Only the name and the date are stored. The meals are read from days at each render, so the
  // picker can't be left with an old list.
  const fill = useCallback(
    ({ dayName, date }: PlannedDay) => dispatch(setMealPlanSelectedDay({ dayName, date })),
    [dispatch],
  )
  // The rows draw their meals again only for a new function, so whatever a card shows must be
  // among the dependencies. Outside shopping isChosen is undefined and not false, because
  // PlannedMeal takes false for a meal that can be chosen but isn't.
  const renderMeal = useCallback(
    (meal: MealPlanRecipe, date: string) => (
      <PlannedMeal
        meal={meal}
        date={date}
        skillId={skillId}
        isTried={tried.has(meal.sys.id)}
        reaction={markOfMeal(meal)}
        isChanging={changing.includes(meal.sys.id)}
        isChosen={chosen?.includes(meal.sys.id)}
        onToggle={toggle}
        onRemove={remove}
      />
    ),
    [skillId, tried, markOfMeal, changing, chosen, toggle, remove],
  )

  // Until it is known what the baby reacts to, no meal passes as harmless, unless the page says so.
  const isLoading = plan.state === 'loading' || (plan.state === 'known' && allergies.state === 'loading' && !doubt)
  // Rows differ in height, so scrollToIndex fails for one not yet measured; the list then goes to
  // an estimate, for index 5 and an average of 300 to 1500. The shop button waits for the known
  // allergies because begin gets a selection made with avoided. While the picker is open it shows
  // its own MealsNotKnown, so the one for the plan is held back.
  return (
    <View style={styles.page}>
      <WeekHeader week={days} onTurn={(weeks) => setOffset(offset + weeks)} />
      <ReactionsNotKnown />
      {(!filled || chosen) && <MealsNotKnown contents={contents} />}
      {plan.state === 'failed' ? (
        <View style={styles.page}>
          <LoadingFailed onRetry={plan.retry} />
        </View>
      ) : isLoading ? (
        <View style={styles.loading}>
          <Loading size="large" />
        </View>
      ) : (
        <FlatList
          ref={list}
          data={days}
          keyExtractor={({ dayName }) => dayName}
          renderItem={({ item }) => (
            <DayRow day={item} isFilling={item === filled} onFill={fill} renderMeal={renderMeal} />
          )}
          extraData={renderMeal}
          initialNumToRender={7}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            setTimeout(() => list.current?.scrollToOffset({ offset: index * averageItemLength, animated: true }), 100)
          }
          ListHeaderComponent={header}
          contentContainerStyle={styles.list}
          style={styles.page}
        />
      )}
      {isTab && !filled && !chosen && planned && allergies.state === 'known' && contents.state !== 'loading' && (
        <Standing style={styles.place}>
          <Pressable
            accessibilityRole="button"
            onPress={() => begin(mealsToShopFor(planned, offset, (meal) => mealHolds(meal, avoided), today))}
            style={({ pressed }) => [styles.shop, pressed && styles.pressed]}
          >
            <ShoppingCart size={20} color="#FFFFFF" />
            <Text
              maxFontSizeMultiplier={growth.label}
              text={translate('tastara.mealPlanWeek.addToListButton')}
              style={styles.shopLabel}
            />
          </Pressable>
        </Standing>
      )}
      {chosen ? (
        <BottomPanel>
          <LeftOut things={leftOut} />
          <AeroButton
            text={translate('tastara.confirmMealsForShoppingList.addToShoppingList', { count: chosen.length })}
            disabled={chosen.length === 0}
            loading={isSending}
            onPress={send}
          />
          <AeroButton
            variant="tertiary"
            text={translate('tastara.homeScreen.deleteMealBottomSheet.cancelCta')}
            disabled={isSending}
            onPress={end}
          />
        </BottomPanel>
      ) : filled ? (
        <MealPicker day={filled} isTab={isTab} marks={marks} edits={edits} />
      ) : (
        footer?.(days)
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The list's bottom padding keeps the last day clear of the floating button: 12 from the edge and
 * 48 high make 60, and 76 leaves 16 between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { paddingBottom: 76 },
  place: { position: 'absolute', right: 20, bottom: 12 },
  shop: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: colors.brandPrimary,
    boxShadow: '0 4px 12px rgba(48, 56, 77, 0.25)',
  },
  pressed: { opacity: 0.8 },
  shopLabel: { ...text.semibold.base, color: '#FFFFFF' },
})
