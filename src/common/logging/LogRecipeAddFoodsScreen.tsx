/*
 * Lets the parent pick extra foods and hands them to whoever asked. The question and its answer
 * travel in a request object, not in the route's parameters, and leaving the screen counts as an
 * answer without foods.
 */
import { useEffect, useState } from 'react'
import { FoodPicker } from '@/common/picking'
import { goBack } from '@/core/navigation'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { openRequest } from './pickOtherFoods'

/** What was eaten with a meal beyond its recipe. `pickOtherFoods` opens it. */
export function LogRecipeAddFoodsScreen() {
  // Read on the first render and then kept, so the screen answers the same request throughout its
  // life.
  const [request] = useState(openRequest)
  // Starts from a copy of the foods chosen earlier, or from none when there is no request.
  const [chosen, setChosen] = useState<PickedFood[]>(() => [...(request?.chosen ?? [])])
  useEffect(() => {
    if (!request) goBack()
    return () => request?.answer()
  }, [request])
  return (
    <FoodPicker
      title={translate('tastara.shoppingListSearch.title')}
      placeholder={translate('tastara.shoppingListSearch.searchPlaceholder')}
      ownFoodPlaceholder={translate('tastara.shoppingListSearch.customFood.placeholder')}
      button={(count) =>
        translate(
          `tastara.recipeDetailsScreen.logRecipe.${count === 1 ? 'confirmSelection' : 'confirmSelectionPlural'}`,
          {
            count,
          },
        )
      }
      addsTo="meal"
      chosen={chosen}
      onChange={setChosen}
      onConfirm={(foods) => {
        // Must come before `goBack`. Leaving unmounts the screen, whose cleanup answers without
        // foods, and that call may not be the first.
        request?.answer(foods)
        goBack()
      }}
    />
  )
}
