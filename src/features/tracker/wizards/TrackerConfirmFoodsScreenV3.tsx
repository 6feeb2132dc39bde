import { AllergicMark, AllergiesNotKnown } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { pickReactions } from '@/common/reactions'
import { goBack, navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useCreateLogsMutation } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { allergensToReport } from '@/model/allergens'
import { alert } from '@/platform'
import { Carrot } from '../Carrot'
import {
  foodWizard,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  setTrackerSelectedDate,
  setTrackerSelectedFoods,
  type TrackerSelectedFood,
} from './foodLog'
import { EatenCard, Remarks, SectionTitle } from './rows'
import { toFoodLog } from './toFoodLog'
import { useWizardSave } from './useWizardSave'
import { WizardPage } from './WizardPage'

const openFoods = () => navigate(Routes.trackerConfirmFoodsV3)

/** How the baby responded to each food, before all are saved at once. */
export function TrackerConfirmFoodsScreenV3() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { selectedFoods: foods, calendarKey } = useAppSelector(({ trackerFoodLog }) => trackerFoodLog)
  const [createLogs] = useCreateLogsMutation()

  const remove = (food: TrackerSelectedFood) => {
    const others = foods.filter(({ id }) => id !== food.id)
    dispatch(setTrackerSelectedFoods(others))
    if (others.length === 0) goBack()
  }

  const addReactions = async (food: TrackerSelectedFood) => {
    const reactions = await pickReactions({ food, allergens: allergensToReport(food), reactions: food.reactions })
    if (reactions) dispatch(setTrackerFoodReactions({ foodId: food.id, reactions }))
  }

  const { isSaving, failure, save } = useWizardSave(foodWizard, openFoods, async (log, babyId, onStored) => {
    const { selectedFoods } = log
    const { error } = await createLogs({ babyId, logs: selectedFoods.map((food) => toFoodLog(food, babyId, log)) })
    if (!error) onStored(selectedFoods.map(({ id }) => id))
    return !error
  })
  const check = () => {
    if (!babyId) return alert({ title: 'Error', message: 'No active baby selected' })
    if (!calendarKey) return alert({ title: 'Error', message: 'Please select a date' })
    if (foods.length === 0) return alert({ title: 'Error', message: 'Please select at least one food' })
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
          shape="round"
          badge={<AllergicMark food={food} />}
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
      <AddRow tx="tastara.tracker.addFood" onPress={goBack} />
    </WizardPage>
  )
}
