import { AllergiesNotKnown, useBabyAllergies } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { DatePill } from '@/common/logging/DatePill'
import { pickReactions } from '@/common/reactions'
import { goBack, openTracker } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { dataOf, useCreateLogsMutation } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { allergensToReport, isMarkedAllergic } from '@/model/allergens'
import { alert } from '@/platform'
import { AeroStatusBadgeComponent, useBusy } from '@/ui'
import { Carrot } from '../Carrot'
import { momentOf } from './day'
import {
  resetTrackerFoodLog,
  setTrackerFoodNotes,
  setTrackerFoodReactions,
  setTrackerSavingTs,
  setTrackerSelectedDate,
  setTrackerSelectedFoods,
  type TrackerSelectedFood,
} from './foodLog'
import { EatenCard, Remarks, SectionTitle } from './rows'
import { toFoodLog } from './toFoodLog'
import { WizardPage } from './WizardPage'

/** How the baby responded to each food, before all are saved at once. */
export function TrackerConfirmFoodsScreenV3() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { selectedFoods: foods, calendarKey } = useAppSelector(({ trackerFoodLog }) => trackerFoodLog)
  const allergies = useBabyAllergies()
  const reactsTo = dataOf(allergies)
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

  const [isSaving, save] = useBusy(async () => {
    if (!babyId) return alert({ title: 'Error', message: 'No active baby selected' })
    if (!calendarKey) return alert({ title: 'Error', message: 'Please select a date' })
    if (foods.length === 0) return alert({ title: 'Error', message: 'Please select at least one food' })

    trackPostHog('tracker_food_added', {
      foods: foods.map(({ title }) => title),
      reactions: foods.flatMap(({ title, reactions = [] }) => reactions.map((reaction) => `${title}:${reaction}`)),
    })
    const moment = momentOf(store.getState().trackerFoodLog)
    dispatch(setTrackerSavingTs(moment.ts))
    const { error } = await createLogs({ babyId, logs: foods.map((food) => toFoodLog(food, babyId, moment)) })
    if (error) return alert({ title: 'Error', message: 'Failed to log foods. Please try again.' })
    dispatch(resetTrackerFoodLog())
    openTracker()
  })

  return (
    <WizardPage isSaving={isSaving} onSave={save}>
      <DatePill calendarKey={calendarKey} onChange={(day) => dispatch(setTrackerSelectedDate(day))} />
      <AllergiesNotKnown allergies={allergies} />
      <SectionTitle Icon={Carrot} tx="tastara.tracker.foods" />
      {foods.map((food) => (
        <EatenCard
          key={food.id}
          title={food.title}
          picture={food.image?.sizes?.md}
          shape="round"
          badge={isMarkedAllergic(food, reactsTo) && <AeroStatusBadgeComponent status="babyAllergic" withText />}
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
