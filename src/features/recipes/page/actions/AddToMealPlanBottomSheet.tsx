/*
 * Lets a parent tick days in one or more weeks and puts one meal on all of them in a single save.
 * The plan decides which days are taken, the offset which week shows, and the ticked dates collect
 * until the button is pressed. Saving first passes the meal through a check that knows the baby's
 * reactions; a meal left out there is not sent, and only a successful save is reported and passed
 * on to the caller. After a refusal the ticks stay as they were.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { selectReactions } from '@/common/reactions/answer'
import { partBeforeSending } from '@/common/reactions/beforeSending'
import { wordsOfLeftOut } from '@/common/reactions/LeftOut'
import { setCorrectLocaleString } from '@/content'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useAddMealsToPlanMutation, useGetMealPlanQuery } from '@/core/rest'
import { store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { type Chosen, marksOf } from '@/model/allergens'
import { toggled } from '@/model/toggled'
import { rangeOf, type WeekDay, weekOf } from '@/model/weeks'
import { AeroBottomSheet, AeroButton, aeroTheme, CustomToast, ErrorNote, Text, useOpenSheet } from '@/ui'

interface AddToMealPlanBottomSheetProps {
  /**
   * Fixed by the caller: the plan, the reactions and the saving all go by it, not by the baby
   * active at the moment.
   */
  babyId: string
  meal: Chosen & { id: string }
  /** The title by which reports know it. */
  recipeTitle: string
  onSuccess: () => void
}

/**
 * colors is declared further down; that works because it is read only when the function runs,
 * after the module has loaded.
 */
const tellOfPlannedDay = () =>
  CustomToast.show({
    type: 'error',
    message: translate('tastara.recipeDetailsScreen.addToMealPlan.disabledToast'),
    visibilityTime: 2000,
    customIcon: <CircleAlert size={24} color={colors.brandPrimary} />,
  })

/** Puts a meal on the days that the parent chooses, beginning with the week that holds today. */
export function AddToMealPlanBottomSheet({ babyId, meal, recipeTitle, onSuccess }: AddToMealPlanBottomSheetProps) {
  const locale = setCorrectLocaleString(useLanguage())
  const { currentData: plan } = useGetMealPlanQuery({ babyId, locale })
  const [addMealsToPlan] = useAddMealsToPlanMutation()
  // Weeks counted from the current one: 0 holds today, -1 is the week before, 1 the one after.
  const [offset, setOffset] = useState(0)
  // Dates, not positions in the week, so ticks survive turning the week and one save can span
  // several.
  const [chosen, setChosen] = useState<string[]>([])
  const { sheet, isSaving, save } = useOpenSheet()
  const week = weekOf(offset)
  // Until the plan has come, and for a date it doesn't hold, a day counts as not planned.
  const isPlanned = ({ date }: WeekDay) => plan?.recipes?.[date]?.recipes.some(({ sys }) => sys.id === meal.id) ?? false

  const add = async () => {
    // Two ticked days give two entries with the same recipeId.
    const newMeals = chosen.map((date) => ({ recipeId: meal.id, date }))
    // What a parent has read of and presses in spite of it stays.
    const marks = marksOf(meal, selectReactions(store.getState(), babyId))
    // The callback gives save a text when the check leaves the meal out, and otherwise true or
    // false for the request. In the first case nothing is sent.
    const isSaved = await save(async () => {
      const { leftOut } = await partBeforeSending(babyId, [{ ...meal, marks }])
      return leftOut.length > 0 ? wordsOfLeftOut(leftOut) : !(await addMealsToPlan({ babyId, newMeals })).error
    })
    // Keeps the report and the caller's success message from following a refused save.
    if (!isSaved) return
    trackPostHog(POSTHOG_EVENTS.mealMealPlanAdded, { recipeName: recipeTitle })
    onSuccess()
  }

  // Planned goes before chosen, and a press on a planned day shows a message instead of ticking
  // it.
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet.sheet}
      title={translate('tastara.recipeDetailsScreen.addToMealPlan.title')}
      onDismiss={sheet.onDismiss}
    >
      <View style={styles.content}>
        <Text tx="tastara.recipeDetailsScreen.addToMealPlan.description" style={styles.description} />
        <View style={styles.week}>
          <Turn Icon={ChevronLeft} label={translate('spoken.previous')} onPress={() => setOffset(offset - 1)} />
          <Text aria-live="polite" text={rangeOf(week)} style={styles.range} />
          <Turn Icon={ChevronRight} label={translate('spoken.next')} onPress={() => setOffset(offset + 1)} />
        </View>
        <View style={styles.days}>
          {week.map((day) => (
            <DayButton
              key={day.date}
              day={day}
              state={isPlanned(day) ? 'planned' : chosen.includes(day.date) ? 'chosen' : 'free'}
              onPress={() => (isPlanned(day) ? tellOfPlannedDay() : setChosen(toggled(chosen, day.date)))}
            />
          ))}
        </View>
        {sheet.failure ? <ErrorNote text={sheet.failure} /> : null}
        <AeroButton
          text={translate('tastara.recipeDetailsScreen.addToMealPlan.cta')}
          disabled={chosen.length === 0}
          loading={isSaving}
          onPress={add}
        />
      </View>
    </AeroBottomSheet>
  )
}

type TurnProps = { Icon: typeof ChevronLeft; label: string; onPress: () => void }

/**
 * A button of 40 with 2 more on each side for touch makes 44.
 */
const Turn = ({ Icon, label, onPress }: TurnProps) => (
  <Pressable accessibilityRole="button" aria-label={label} hitSlop={2} onPress={onPress} style={styles.turn}>
    <Icon size={24} color={colors.brandPrimary} />
  </Pressable>
)

type DayButtonProps = { day: WeekDay; state: 'planned' | 'chosen' | 'free'; onPress: () => void }

/**
 * A planned day is announced as checked too. The label gives the full day and date, since a single
 * letter can stand for more than one day.
 */
const DayButton = ({ day: { dayName, displayDate, dayLetter }, state, onPress }: DayButtonProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-label={`${translate(`tastara.weekDays.${dayName}`)}, ${displayDate}`}
    aria-checked={state !== 'free'}
    onPress={onPress}
    style={[styles.day, styles[state]]}
  >
    <Text text={dayLetter} style={[styles.letter, { color: LETTERS[state] }]} />
  </Pressable>
)

const { colors, text } = aeroTheme
/**
 * Read while the module loads, so it has to stay below colors. Its keys are the states of a day,
 * which also name entries in styles; a new state needs both.
 */
const LETTERS = { planned: colors.textDisabled, chosen: colors.backgroundPrimary, free: colors.brandPrimary }

const styles = StyleSheet.create({
  content: { gap: 20 },
  description: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  week: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  range: { ...text.semibold.base, color: colors.brandPrimary },
  days: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  day: {
    flexShrink: 1,
    width: 40,
    height: 44,
    borderRadius: 10,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  planned: { borderColor: '#E2EBF3', backgroundColor: '#E2EBF3' },
  chosen: { borderColor: colors.brandPrimary, backgroundColor: colors.brandPrimary },
  free: { borderColor: colors.brandPrimary, backgroundColor: colors.backgroundPrimary },
  letter: text.semibold.base,
})
