import { babyWithOpenQuestions } from '@/common/questionnaire'
import { landOnQuestionnaire, landOnTabs } from '@/core/navigation/landing'
import { selectActiveBabyId, store } from '@/core/store'

/** Brings a parent who has just signed in to the tabs, or to the questionnaire while the baby still needs it. */
export async function land(): Promise<void> {
  const babyId = selectActiveBabyId(store.getState())
  if (babyId && (await babyWithOpenQuestions(babyId))) landOnQuestionnaire()
  else landOnTabs()
}
