/*
 * Shows the chosen meals, lets the parent tick which of their foods were eaten, and saves all
 * meals together. Reactions, notes and ticks are kept in the log of `mealWizard` by meal id, not
 * on the meals themselves, so most helpers need both the log and the meal. `MealsFoods` changes
 * the ticks, and these decide through `eatenFoods` what `check` lets pass and which allergens
 * `addReactions` offers.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { Pressable, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, ReactionBadge, useBabyInFront } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { TickButton } from '@/common/picking'
import { pickReactions } from '@/common/reactions'
import { navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { allergensToReport, isFoodAllergen } from '@/model/allergens'
import { alert } from '@/platform'
import { aeroTheme, Text } from '@/ui'
import { Carrot } from '../Carrot'
import {
  eatenFoods,
  foodsOfMeal,
  type MealLog,
  mealWizard,
  setTrackerMealNotes,
  setTrackerMealReactions,
  setTrackerMealSelectedDate,
  setTrackerSelectedMeals,
  type TrackerSelectedMeal,
  toggleTrackerMealExpansion,
  toggleTrackerMealFood,
} from './mealLog'
import { EatenCard, Remarks, SectionTitle } from './rows'
import { useWizardSave } from './useWizardSave'
import { WizardPage } from './WizardPage'

/**
 * Opened to add a meal, and also when the last one is removed.
 */
const openList = () => navigate(Routes.trackerSelectMealsV3)

/** What was eaten of each meal and how it went, before all are saved. */
export function TrackerConfirmMealScreenV3() {
  const dispatch = useAppDispatch()
  const log = useAppSelector(mealWizard.of)
  const { selectedMeals: meals, calendarKey, babyId } = log
  useBabyInFront(babyId)
  // Decided for the page as a whole: one allergen among the foods of any meal gives every card its
  // button for reactions. It goes by `foodsOfMeal`, the same list that `MealsFoods` draws with
  // ticks, and not by `eatenFoods`.
  const asksForReactions = meals.some((meal) => foodsOfMeal(log, meal).some(isFoodAllergen))

  const remove = ({ id }: TrackerSelectedMeal) => {
    // Worked out from this render's list, because `meals` doesn't change with the dispatch below.
    // Removing one of two meals leaves the page open; removing the last one leads back to the
    // list.
    const others = meals.filter((meal) => meal.id !== id)
    dispatch(setTrackerSelectedMeals(others))
    if (others.length === 0) openList()
  }

  const addReactions = async (meal: TrackerSelectedMeal) => {
    // The allergens come from the eaten foods of this meal alone. The set drops repeats: if two
    // foods both report the same allergen, it is offered once. A meal without an entry in
    // `reactionsByMeal` passes undefined as its reactions.
    const reactions = await pickReactions({
      allergens: [...new Set(eatenFoods(log, meal).flatMap(allergensToReport))],
      reactions: log.reactionsByMeal[meal.id],
    })
    // Without a result the earlier reactions stay; an empty list replaces them.
    if (reactions) dispatch(setTrackerMealReactions({ mealId: meal.id, reactions }))
  }

  const { isSaving, failure, save } = useWizardSave(mealWizard)
  const check = () => {
    // Each meal needs at least one eaten food. With three eaten foods in one meal and none in
    // another, nothing is saved until the second gets a tick or is removed. One alert stands for
    // all these cases, a missing baby included.
    if (!babyId || meals.length === 0 || meals.some((meal) => eatenFoods(log, meal).length === 0)) {
      return alert({ title: 'Error', message: 'Please ensure you have selected meals and foods' })
    }
    // The foods reported are those in each meal's own `foods`, whatever is ticked. The reactions
    // are looked up by meal id and prefixed with the meal's title, as in 'Soup:a'; a meal with no
    // entry adds none.
    trackPostHog('tracker_meals_added', {
      meals: meals.map(({ title }) => title),
      foods: meals.flatMap(({ foods }) => foods.map(({ title }) => title)),
      reactions: meals.flatMap(({ id, title }) =>
        (log.reactionsByMeal[id] ?? []).map((reaction) => `${title}:${reaction}`),
      ),
    })
    // The promise isn't awaited here; the page follows the save through `isSaving` and `failure`.
    void save()
  }

  return (
    <WizardPage isSaving={isSaving} failure={failure} onSave={check}>
      <DatePill calendarKey={calendarKey} onChange={(day) => dispatch(setTrackerMealSelectedDate(day))} />
      <AllergiesNotKnown />
      <SectionTitle Icon={CookingPot} tx="tastara.tracker.meals" />
      {meals.map((meal) => (
        <EatenCard
          key={meal.id}
          title={meal.title}
          picture={meal.image?.sizes.md}
          look="meal"
          badge={<ReactionBadge meal={meal} />}
          onRemove={() => remove(meal)}
        >
          <MealsFoods meal={meal} log={log} />
          <Remarks
            onAddReactions={asksForReactions ? () => addReactions(meal) : undefined}
            reactions={log.reactionsByMeal[meal.id]}
            onReactions={(reactions) => dispatch(setTrackerMealReactions({ mealId: meal.id, reactions }))}
            notes={log.notesByMeal[meal.id]}
            onNotes={(notes) => dispatch(setTrackerMealNotes({ mealId: meal.id, notes }))}
          />
        </EatenCard>
      ))}
      <AddRow tx="tastara.tracker.addMeal" onPress={openList} />
    </WizardPage>
  )
}

/** Closed until the parent wants to say that the baby left something. */
function MealsFoods({ meal, log }: { meal: TrackerSelectedMeal; log: MealLog }) {
  const dispatch = useAppDispatch()
  // Kept in the log and not in the component, so whether the foods are open doesn't depend on this
  // component staying mounted while the parent adds another food. Each meal opens and closes by
  // itself.
  const isOpen = log.expandedMealIds.includes(meal.id)
  // The capital letter is needed: JSX takes a lowercase name for a built-in element, not for this
  // variable.
  const Chevron = isOpen ? ChevronUp : ChevronDown
  // A food is ticked if its id is in the meal's list in `selectedFoodIdsByMeal`; without a list
  // every food shows as not ticked. The title is hidden from screen readers because the tick
  // button beside it already carries it. Adding another food opens the list of the food wizard
  // with a `mealId`, which says to which meal the choice belongs.
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => dispatch(toggleTrackerMealExpansion(meal.id))}
        style={styles.head}
      >
        <Carrot size={20} color={colors.textLighter} />
        <Text tx="tastara.tracker.mealsFoods" style={styles.title} />
        <Chevron size={20} color={colors.brandPrimary} />
      </Pressable>
      {isOpen && (
        <View style={styles.foods}>
          {foodsOfMeal(log, meal).map((food) => (
            <View key={food.id} style={styles.food}>
              <Text aria-hidden numberOfLines={2} text={food.title} style={styles.foodTitle} />
              <ReactionBadge food={food} />
              <TickButton
                title={food.title}
                isChosen={log.selectedFoodIdsByMeal[meal.id]?.includes(food.id) ?? false}
                onPress={() => dispatch(toggleTrackerMealFood({ mealId: meal.id, foodId: food.id }))}
              />
            </View>
          ))}
          <AddRow
            tx="tastara.recipeDetailsScreen.logRecipe.addOtherFood"
            onPress={() => navigate(Routes.trackerSelectFoodsV3, { mealId: meal.id })}
          />
        </View>
      )}
    </View>
  )
}

/**
 * Has to come before `styles`, which uses both while the module loads. The components above read
 * them later, when they are drawn.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
  foods: { paddingLeft: 30 },
  food: { flexDirection: 'row', alignItems: 'center' },
  foodTitle: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
})
