import { containsAllergen, isFoodAllergen } from '@/model/allergens'
import type { PickedFood } from '@/model/foods'

/** What a page is about, as the sheets that log it and show its logs know it. */
export interface LoggedSubject {
  trackerType: 'Food' | 'Meal'
  /** The food's or the recipe's, as the service knows it. */
  id: string
  title: string
  /** Of a food that the parent typed in: all of these share one id. */
  customTitle?: string
  /** What a meal is made of; of a food the food itself. */
  foods: readonly PickedFood[]
  /** Absent for what can't be a favourite. */
  heart?: {
    isFavourite: boolean
    /** Answers whether the service took it. */
    change: (isFavourite: boolean) => Promise<boolean>
    openFavourites: () => void
  }
}

/** Whether a reaction can be noted. The page of a food shows one with an empty list as an allergen. */
export const canCauseReaction = ({ trackerType }: LoggedSubject, foods: readonly PickedFood[]): boolean =>
  foods.some(trackerType === 'Meal' ? isFoodAllergen : containsAllergen)
