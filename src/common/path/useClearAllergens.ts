import { useSave } from '@/ui'
import { type Cleared, clearAllergens } from './clearAllergens'
import { wordsOf } from './objections'

/** `clearAllergens` for a sheet: a refusal and an objection are told like those of `useSave`. */
export function useClearAllergens(refusal: string) {
  const { save, ...saving } = useSave(refusal)
  const clear = async (...wanted: Parameters<typeof clearAllergens>): Promise<Cleared> => {
    let cleared: Cleared = 'refused'
    await save(async () => {
      cleared = await clearAllergens(...wanted)
      return typeof cleared === 'string' ? cleared === 'saved' : wordsOf(cleared)
    })
    return cleared
  }
  return { ...saving, clear }
}
