/*
 * Adds one logged food to what the client knows of a baby's milestones and announces the counts
 * that it reaches. The record before comes from the cache or the service, `withFood` works out the
 * one after, and the difference decides on pop-ups and events. An error is reported and thrown
 * again, so the caller still has to deal with the rejection.
 */
import { BRAZE_EVENTS, captureException, logCustomEvent, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { babiesApi, milestonesApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { countsReached, type LoggedFood, withFood } from '@/model/milestones'
import { MilestonePopup } from './MilestonePopup'
import { badgePictures } from './pictures'

/**
 * The first key of each pair is for a count of exactly 1, the second for the others.
 */
const words = {
  foods: ['milestones.modalFoodDescriptionSingle', 'milestones.modalFoodDescriptionPlural'],
  foodTypes: ['milestones.modalTypeDescriptionSingle', 'milestones.modalTypeDescriptionPlural'],
  allergens: ['milestones.modalAllergenDescriptionSingle', 'milestones.modalAlleregenDescriptionPlural'],
} as const

/** For a baby on the older experience, once for each food that was logged: its badges are told from the food alone. */
export async function handleAddToMilestones(food: LoggedFood & { babyId: string; title?: string }): Promise<true> {
  const { babyId, title } = food
  const { dispatch, getState } = store
  try {
    if (!babyId) throw new Error('No babyID found')
    if (!food.id) throw new Error('No item ID found')
    const { getMilestones } = milestonesApi.endpoints
    const before = await dispatch(getMilestones.initiate(babyId, { subscribe: false })).unwrap()
    const after = withFood(before, food)
    // The cached record gets the food as well, so that a call for the next food starts from it and
    // doesn't reach the same count again.
    dispatch(milestonesApi.util.updateQueryData('getMilestones', babyId, (shown) => withFood(shown, food)))

    // Reads the cache only and asks for nothing; a name not loaded, or blank, is replaced by a
    // general word below.
    const name = babiesApi.endpoints.getBaby.select(babyId)(getState()).data?.name.trim()
    // Each pass replaces the pop-up of the one before: where a food reaches two counts, both are
    // logged but the second stays on the screen.
    for (const { kind, count } of countsReached(before, after)) {
      const text = translate(words[kind][count === 1 ? 0 : 1], {
        name: name || translate('common.emptyBabyName'),
        count,
      })
      MilestonePopup.show({ title: translate('milestones.modalTitle'), text, picture: badgePictures[kind] })
      logCustomEvent(BRAZE_EVENTS.MilestonesReached)
    }
    trackMixpanel(MIXPANEL_EVENTS.MilestonesAddItem, {
      'Food name': title ?? 'Food name not found',
      'Baby ID': babyId,
    })
    return true
  } catch (error) {
    captureException(error)
    throw error
  }
}
