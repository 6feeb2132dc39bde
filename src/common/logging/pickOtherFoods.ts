import { wayBack } from '@/common/reactions'
import { navigate, Routes } from '@/core/navigation'
import type { PickedFood } from '@/model/foods'

type OpenRequest = {
  chosen: readonly PickedFood[]
  /** The first answer counts. */
  answer: (foods?: readonly PickedFood[]) => void
}

let inFront: OpenRequest | undefined

/** Opens the page for a sheet that gave way to it. Answers the whole new list, or nothing when the parent just left. */
export async function pickOtherFoods(chosen: readonly PickedFood[]): Promise<readonly PickedFood[] | undefined> {
  const foods = await new Promise<readonly PickedFood[] | undefined>((answer) => {
    inFront = { chosen, answer }
    navigate(Routes.logRecipeAddFoods)
  })
  await wayBack()
  return foods
}

/** For the page: nothing when the app was started anew since, and nobody waits any more. */
export const openRequest = (): OpenRequest | undefined => inFront
