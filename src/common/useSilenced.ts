import { useEffect, useState } from 'react'
import { readFlag, writeFlag } from '@/platform'

/** Questions with a "Don't show this message again": the flag of each, and what it holds once the parent has chosen so. */
const QUESTIONS = {
  removeFood: { flag: 'showDeleteFoodWarningSheet', silenced: false },
  removeMeal: { flag: 'showDeleteMealWarningSheet', silenced: false },
  removeAllergen: { flag: 'showDeleteAllergenWarningSheet', silenced: false },
  deleteMealLog: { flag: 'dontShowRecipeLogsDeleteConfirmation', silenced: true },
}

/** Whether a question is no longer asked, as the device remembers it for all screens, and the way to silence it. */
export function useSilenced(question: keyof typeof QUESTIONS): [isSilenced: boolean, silence: () => Promise<void>] {
  const { flag, silenced } = QUESTIONS[question]
  const [isSilenced, setIsSilenced] = useState(false)
  useEffect(() => {
    void readFlag(flag).then((value) => setIsSilenced(value === silenced))
  }, [flag, silenced])
  const silence = async () => {
    if (await writeFlag(flag, silenced)) setIsSilenced(true)
  }
  return [isSilenced, silence]
}
