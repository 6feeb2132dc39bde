import { orvantaReducer } from '@/common/chapters/flags'
import { guideReducer } from '@/common/weeklyGuide/slice'
import { commonAllergensReducer } from './allergens/commonAllergens'

/** Stays when the parent signs out. */
export const lastingReducers = { commonAllergens: commonAllergensReducer }

/** What parents marked here stands nowhere but on the device, under a key of its own, and stays when they sign out. */
export const storedReducers = { guide: guideReducer, orvanta: orvantaReducer }
