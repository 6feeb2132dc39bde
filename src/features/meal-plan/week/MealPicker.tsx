/*
 * Shows a panel with a row of meal cards for filling one day. The skills' answer goes through
 * useProposed, and candidatesOf makes the list of cards from the active skills and the tried
 * meals. A card's button calls the add or remove that the caller passed in, while its tick is read
 * from the day's meals, so it follows the plan and not the press. Closing clears the selected day
 * in the store, which is what takes the panel away.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import X from 'lucide-react-native/icons/x'
import { useMemo } from 'react'
import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { useProposed } from '@/common/path/useProposed'
import { MealsNotKnown } from '@/common/recipes'
import { clearMealPlanSelectedDay } from '@/common/skill-choice'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { answerOnly, dataOf, known, type SkillRecipe, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { chosenMeal } from '@/model/allergens'
import { AeroMealCard, aeroTheme, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { candidatesOf, type PlannedDay } from './plannedDays'
import { TILE } from './tile'
import type { usePlan, usePlanMarks } from './usePlan'

interface MealPickerProps {
  /**
   * Its meals decide which cards are ticked, so this has to be the day as the plan has it now, not
   * a copy from when the panel opened.
   */
  day: PlannedDay
  isTab: boolean
  marks: ReturnType<typeof usePlanMarks>
  /**
   * Comes from the same usePlan as the rows of the week, so a meal that is being taken off up
   * there shows as busy here too.
   */
  edits: Pick<ReturnType<typeof usePlan>, 'changing' | 'add' | 'remove'>
}

/** Puts meals of the baby's skills on a day, and takes them off again. */
export function MealPicker({ day, isTab, marks, edits }: MealPickerProps) {
  const skills = known(useGetCurrentSkillsQuery({ babyId: useAppSelector(selectActiveBabyId) }, answerOnly()))
  const dispatch = useAppDispatch()
  const { tried, markOfMeal } = marks
  const { changing, add, remove } = edits
  const { dayName, date, meals } = day
  useLanguage()
  const { proposed, contents } = useProposed(dataOf(skills))
  // Without an answer candidatesOf gets an empty list of skills. The memo keeps the same
  // candidates while only the plan changes.
  const candidates = useMemo(() => candidatesOf(proposed?.activeSkills ?? [], tried), [proposed, tried])

  const renderMeal = ({ item: recipe }: { item: SkillRecipe }) => {
    const { id } = recipe.sys
    // Looks at this day alone: a meal planned for Tuesday isn't ticked while Wednesday is being
    // filled.
    const isPlanned = meals.some(({ sys }) => sys.id === id)
    const isTried = tried.has(id)
    const toggle = () => {
      // Matched by the meal's id without a date, so a change under way on one day holds the meal
      // back on the others too. It also keeps a second press from sending the opposite request
      // before the first is answered.
      if (changing.includes(id)) return
      // Reported before the request goes out, so a change that fails is counted as well.
      trackPostHog(POSTHOG_EVENTS[isPlanned ? 'mealPlanMealRemoved' : 'mealPlanMealAdded'], {
        title: recipe.title,
        isFromSkill: recipe.isFromSkill,
        isTried,
      })
      void (isPlanned ? remove({ recipeId: id, date }) : add(chosenMeal(recipe), date))
    }
    return (
      <AeroMealCard
        size="sm"
        src={recipe.featureImage?.image.url}
        title={recipe.title}
        isTried={isTried}
        reaction={markOfMeal(recipe)}
        selectionMode
        isSelected={isPlanned}
        selectionModeLoading={changing.includes(id)}
        selectionButtonOnPress={toggle}
        onPress={() => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id } })}
      />
    )
  }
  // The cards depend on more than the candidates. The week builds edits anew at each render, and
  // as extraData it has the list draw the cards again when a meal was added or removed and the
  // candidates are still the same.
  return (
    <BottomPanel isWide>
      <View style={styles.heading}>
        <Text
          accessibilityRole="header"
          text={translate('tastara.addMealsToDay', { day: translate(`tastara.weekDays.${dayName}`) })}
          style={styles.title}
        />
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          hitSlop={12}
          onPress={() => dispatch(clearMealPlanSelectedDay())}
          style={styles.close}
        >
          <X size={24} color={colors.brandPrimary} />
        </Pressable>
      </View>
      <MealsNotKnown contents={contents} />
      {/* Without an answer there are all other meals. */}
      {skills.state !== 'loading' && (
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={candidates}
          extraData={edits}
          keyExtractor={({ sys }) => sys.id}
          renderItem={renderMeal}
          ListFooterComponent={<MoreMeals isTab={isTab} />}
          initialNumToRender={3}
          contentContainerStyle={styles.meals}
        />
      )}
    </BottomPanel>
  )
}

/**
 * The selected day stays in the store on the way out, as the page behind this tile reads from
 * there which day it fills.
 */
const MoreMeals = ({ isTab }: { isTab: boolean }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => navigate(Routes.mealPlanExploreMoreMeals, { isFromHome: isTab })}
    style={({ pressed }) => [TILE, pressed && styles.pressed]}
  >
    <Text tx="tastara.exploreMoreMeals" style={styles.more} />
    <ArrowRight size={24} color={colors.brandPrimary} />
  </Pressable>
)

const { colors, text } = aeroTheme

/**
 * The title's left margin of 24 matches the width of the close button on its right, so the centred
 * text stands in the middle of the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingBottom: 8 },
  title: { ...text.semibold.lg, flex: 1, marginLeft: 24, textAlign: 'center', color: colors.brandPrimary },
  close: { width: 24, height: 24 },
  meals: { gap: 16, paddingHorizontal: 20 },
  more: { ...text.semibold.base, color: colors.brandPrimary },
  pressed: { opacity: 0.6 },
})
