/*
 * Connects the heart button to the favourites of the active baby: the state comes from the shared
 * list, and a press sends the change and reports a refusal.
 */
import { useFoodFavourites } from '@/common/favourites'
import { IconButton } from '@/common/recipes/IconButton'
import { tellIfRefused } from '@/common/tellIfRefused'
import { translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'

interface LikeButtonProps {
  food: PickedFood
  buttonSize: number
  iconSize: number
}

/** The heart of a food, upon its picture. */
export function LikeButton({ food, ...sizes }: LikeButtonProps) {
  // No `source` is given, so product analytics hears nothing of these presses.
  const { isFavourite, apiToggleFavourite } = useFoodFavourites({ food })
  useLanguage()
  // The result is false when the service refused, but also when there is no active baby or the
  // food has no id. The second argument names the food concerned, as in "heart egg".
  const toggle = async () => {
    tellIfRefused(await apiToggleFavourite(), `heart ${food.id}`)
  }
  return (
    <IconButton
      {...sizes}
      iconName="heart"
      iconNameMarked="heartFill"
      isMarked={isFavourite}
      accessibilityLabel={translate(`spoken.${isFavourite ? 'removeFavorite' : 'addFavorite'}`, { name: food.title })}
      onPress={toggle}
    />
  )
}
