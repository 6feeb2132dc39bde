import { MIXPANEL_EVENTS, mixpanelGetPeople, setCustomUserAttribute } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { apiSlice, babiesApi, TAG_TYPES } from '@/core/rest'
import type { AppDispatch } from '@/core/store'
import { store } from '@/core/store'
import type { BabyValues } from '../form/BabyFields'
import { birthDateText } from '../form/birthDate'

export type EditedBaby = BabyValues & { dietary: string[]; allergens: string[] }

/** The vendors know the account's babies by their places in its list. */
function tellVendors(id: string, { name, dob }: EditedBaby) {
  const place = (babiesApi.endpoints.getBabies.select()(store.getState()).data ?? []).indexOf(id)
  if (place >= 0 && dob) setCustomUserAttribute(`baby_${place + 1}`, birthDateText(dob))
  mixpanelGetPeople().set({ [MIXPANEL_EVENTS.BabyName]: name, [MIXPANEL_EVENTS.BabyDob]: dob?.toISOString() })
}

/** Without `hasNewBirthDate` the stored one stays as it is, even when there is none. */
export async function saveBaby(id: string, baby: EditedBaby, hasNewBirthDate: boolean, dispatch: AppDispatch) {
  const { dob, ...others } = baby
  const changes = { ...others, dob: hasNewBirthDate && dob ? birthDateText(dob) : undefined }
  await dispatch(babiesApi.endpoints.updateBaby.initiate({ id, ...changes })).unwrap()
  // Age and diet decide about foods, meals and the path: whatever shows is asked for again.
  dispatch(apiSlice.util.invalidateTags([...TAG_TYPES]))
  await attempt(() => tellVendors(id, baby))
}
