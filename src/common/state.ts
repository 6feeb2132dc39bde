import { onboardingV3Reducer } from './questionnaire/slice'
import { stagesReducer } from './stages'

/** What several features choose or begin together. */
export const reducers = { onboardingV3: onboardingV3Reducer, stages: stagesReducer }
