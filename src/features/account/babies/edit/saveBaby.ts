import { MIXPANEL_EVENTS, mixpanelGetPeople, setCustomUserAttribute } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { babiesApi } from '@/core/rest'
import { store } from '@/core/store'
import { type BabyRecord, birthDateText } from '@/model/babies'
import { type BabyEdits, type EditedBaby, valuesOf, withEdits } from './edits'

/** The vendors know the account's babies by their places in its list. */
function tellVendors(id: string, { name, dob }: EditedBaby) {
  const place = (babiesApi.endpoints.getBabies.select()(store.getState()).data ?? []).indexOf(id)
  if (place >= 0 && dob) setCustomUserAttribute(`baby_${place + 1}`, birthDateText(dob))
  mixpanelGetPeople().set({ [MIXPANEL_EVENTS.BabyName]: name, [MIXPANEL_EVENTS.BabyDob]: dob?.toISOString() })
}

export async function saveBaby(baby: BabyRecord, edits: BabyEdits): Promise<void> {
  const { id } = baby
  if (Object.values(edits).every((edit) => edit === undefined)) return
  const { dob, ...others } = edits
  const changes = { id, ...others, dob: dob && birthDateText(dob) }
  await store.dispatch(babiesApi.endpoints.updateBaby.initiate(changes)).unwrap()
  await attempt(() => tellVendors(id, withEdits(valuesOf(baby), edits)))
}
