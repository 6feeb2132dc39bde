import { wayBack } from '@/common/reactions'
import { navigate, Routes } from '@/core/navigation'

let leave: (() => void) | undefined

/** Opens the page for a sheet that gave way to it, and answers when the sheet can be presented again. */
export async function pickOtherFoods(): Promise<void> {
  await new Promise<void>((resolve) => {
    leave = resolve
    navigate(Routes.logRecipeAddFoods)
  })
  await wayBack()
}

/** For the page, however the parent leaves it. */
export const leaveOtherFoods = () => leave?.()
