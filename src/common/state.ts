import { outboxReducer } from './logging/outbox/slice'
import { answeredMiddleware } from './questionnaire/answered'
import { keptAnswersReducer } from './questionnaire/keptAnswers'
import { onboardingV3Reducer } from './questionnaire/slice'
import { openReactionsReducer } from './reactions/open/slice'
import { stagesReducer } from './skill-choice'

/** What several features choose or begin together. */
export const reducers = { onboardingV3: onboardingV3Reducer, stages: stagesReducer }

/** What parents have answered or typed stands nowhere but on the device, and stays when a session ends. */
export const lastingReducers = {
  openReactions: openReactionsReducer,
  keptLogs: outboxReducer,
  keptAnswers: keptAnswersReducer,
}

export const middleware = [answeredMiddleware]
