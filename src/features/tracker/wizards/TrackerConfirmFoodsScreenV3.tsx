/*
 * Shows the chosen foods with their reactions and notes, and saves them for one day. Everything
 * shown comes from the log of `foodWizard`, and each change is dispatched back to it. Foods are
 * added on the list page, which also opens when the last one is removed. `check` has to pass
 * before `useWizardSave` takes over.
 */
import { AllergiesNotKnown, ReactionBadge, useBabyInFront } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { pickReactions } from '@/common/reactions'
import { navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { allergensToReport } from '@/model/allergens'
import { alert } from '@/platform'
import { Carrot } from '../Carrot'
import type { TrackerSelectedFood } from './chosenFoods'
import {
  foodWizard,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  setTrackerSelectedDate,
  setTrackerSelectedFoods,
} from './foodLog'
import { EatenCard, Remarks, SectionTitle } from './rows'
import { useWizardSave } from './useWizardSave'
import { WizardPage } from './WizardPage'

/** Below this page there is none for who came back to a log that was refused. */
const openList = () => navigate(Routes.trackerSelectFoodsV3)

/** How the baby responded to each food, before all are saved at once. */
export function TrackerConfirmFoodsScreenV3() {
  const dispatch = useAppDispatch()
  const { selectedFoods: foods, calendarKey, babyId } = useAppSelector(foodWizard.of)
  useBabyInFront(babyId)

  const remove = (food: TrackerSelectedFood) => {
    // Worked out before the dispatch, because `foods` stays the list of this render and would
    // still hold the removed food afterwards. With one food left, `others` is empty and the list
    // opens, since there is nothing here to confirm.
    const others = foods.filter(({ id }) => id !== food.id)
    dispatch(setTrackerSelectedFoods(others))
    if (others.length === 0) openList()
  }

  // Waits for the picker, which starts from the reactions that the food already has.
  const addReactions = async (food: TrackerSelectedFood) => {
    const reactions = await pickReactions({ food, allergens: allergensToReport(food), reactions: food.reactions })
    // No result leaves the reactions as they were. An empty list does count as a result and clears
    // them, as `[]` is truthy.
    if (reactions) dispatch(setTrackerFoodReactions({ foodId: food.id, reactions }))
  }

  const { isSaving, failure, save } = useWizardSave(foodWizard)
  // Each check returns, so the first failure shows its alert and nothing is reported or saved.
  const check = () => {
    if (!babyId) return alert({ title: 'Error', message: 'No active baby selected' })
    if (!calendarKey) return alert({ title: 'Error', message: 'Please select a date' })
    if (foods.length === 0) return alert({ title: 'Error', message: 'Please select at least one food' })
    // Reported before saving starts, so it says nothing about whether the save succeeds. Each
    // reaction goes with its food: 'Egg' with the reactions 'a' and 'b' gives 'Egg:a' and 'Egg:b',
    // and a food without reactions adds nothing.
    trackPostHog('tracker_food_added', {
      foods: foods.map(({ title }) => title),
      reactions: foods.flatMap(({ title, reactions = [] }) => reactions.map((reaction) => `${title}:${reaction}`)),
    })
    void save()
  }

  return (
    <WizardPage isSaving={isSaving} failure={failure} onSave={check}>
      <DatePill calendarKey={calendarKey} onChange={(day) => dispatch(setTrackerSelectedDate(day))} />
      <AllergiesNotKnown />
      <SectionTitle Icon={Carrot} tx="tastara.tracker.foods" />
      {foods.map((food) => (
        <EatenCard
          key={food.id}
          title={food.title}
          picture={food.image?.sizes?.md}
          look="food"
          badge={<ReactionBadge food={food} />}
          onRemove={() => remove(food)}
        >
          <Remarks
            onAddReactions={() => addReactions(food)}
            reactions={food.reactions}
            onReactions={(reactions) => dispatch(setTrackerFoodReactions({ foodId: food.id, reactions }))}
            notes={food.notes}
            onNotes={(notes) => dispatch(setTrackerFoodNotes({ foodId: food.id, notes }))}
          />
        </EatenCard>
      ))}
      <AddRow tx="tastara.tracker.addFood" onPress={openList} />
    </WizardPage>
  )
}
