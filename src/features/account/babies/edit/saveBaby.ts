import { MIXPANEL_EVENTS, mixpanelGetPeople, setCustomUserAttribute } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { askNow, babiesApi, inTurn } from '@/core/rest'
import { store } from '@/core/store'
import { type BabyRecord, birthDateText } from '@/model/babies'
import { merged } from '@/model/merged'
import { type BabyEdits, type EditedBaby, valuesOf, withEdits } from './edits'

/** The vendors know the account's babies by their places in its list. */
function tellVendors(id: string, { name, dob }: EditedBaby) {
  const place = (babiesApi.endpoints.getBabies.select()(store.getState()).data ?? []).indexOf(id)
  if (place >= 0 && dob) setCustomUserAttribute(`baby_${place + 1}`, birthDateText(dob))
  mixpanelGetPeople().set({ [MIXPANEL_EVENTS.BabyName]: name, [MIXPANEL_EVENTS.BabyDob]: dob?.toISOString() })
}

const { getBaby, updateBaby } = babiesApi.endpoints

/** They are stored as one list: what the other parent has changed of it meanwhile stays. */
async function dietsWith(edited: readonly string[], seen: BabyRecord): Promise<string[]> {
  const { dietary } = await store.dispatch(askNow(getBaby, seen.id)).unwrap()
  return merged(dietary ?? [], seen.dietary ?? [], edited)
}

/** `baby` as it was when the parent began to edit it. */
export async function saveBaby(baby: BabyRecord, edits: BabyEdits): Promise<void> {
  const { id } = baby
  if (Object.values(edits).every((edit) => edit === undefined)) return
  const { dob, ...others } = edits
  await inTurn(async () => {
    const dietary = edits.dietary && (await dietsWith(edits.dietary, baby))
    const changes = { id, ...others, dietary, dob: dob && birthDateText(dob) }
    await store.dispatch(updateBaby.initiate(changes)).unwrap()
  })
  await attempt(() => tellVendors(id, withEdits(valuesOf(baby), edits)))
}
