import { useEffect, useState } from 'react'
import { FoodPicker } from '@/common/picking'
import { goBack } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { leaveOtherFoods } from './pickOtherFoods'
import { setAdditionalFoods } from './slice'

/** What was eaten with a meal beyond its recipe. `pickOtherFoods` opens it. */
export function LogRecipeAddFoodsScreen() {
  const dispatch = useAppDispatch()
  const added = useAppSelector(({ logRecipe }) => logRecipe.additionalFoods)
  const [chosen, setChosen] = useState<PickedFood[]>(added)
  useEffect(() => leaveOtherFoods, [])
  const button = chosen.length === 1 ? 'confirmSelection' : 'confirmSelectionPlural'
  return (
    <FoodPicker
      title={translate('tastara.shoppingListSearch.title')}
      placeholder={translate('tastara.shoppingListSearch.searchPlaceholder')}
      ownFoodPlaceholder={translate('tastara.shoppingListSearch.customFood.placeholder')}
      button={translate(`tastara.recipeDetailsScreen.logRecipe.${button}`, { count: chosen.length })}
      marks="allergen"
      chosen={chosen}
      onChange={setChosen}
      onConfirm={() => {
        dispatch(setAdditionalFoods(chosen))
        goBack()
      }}
    />
  )
}
