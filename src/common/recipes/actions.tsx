/*
 * Holds the two round-the-clock actions of a recipe's picture, the heart and the choice of lists,
 * and the sizes that fit them side by side. Both read their mark from answers shared between
 * tiles. The heart writes at once and tells a refusal; the list button only navigates, and the
 * choice is made in the modal.
 */
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { recipesApi, sharedByTiles, useShared } from '@/core/rest'
import { translate } from '@/i18n'
import { tellIfRefused } from '../tellIfRefused'
import { IconButton } from './IconButton'
import { useIsFavouriteRecipe, useToggleFavouriteRecipe } from './useRecipeFavourites'

/**
 * `list` is the list button's distance from the right edge. The heart starts at 10, so 10 + 30 +
 * 10 = 50 and 10 + 25 + 10 = 45 keep a gap of 10 between the squares.
 */
export const SIZES = {
  medium: { square: 30, icon: 18, listIcon: 24, list: 50 },
  small: { square: 25, icon: 15, listIcon: 19, list: 45 },
}

export type ActionSize = (typeof SIZES)['medium']

type ActionProps = { id: string; title: string; size?: ActionSize }

/** Makes a recipe a favourite, or takes the mark away. It lies on the recipe's picture. */
export function HeartButton({ id, title, size = SIZES.medium }: ActionProps) {
  const isFavourite = useIsFavouriteRecipe(id)
  // No source is passed, so these taps send no analytics event.
  const toggle = useToggleFavouriteRecipe()
  return (
    <View style={[styles.action, { right: 10 }]}>
      <IconButton
        iconName="heart"
        iconNameMarked="heartFill"
        isMarked={isFavourite}
        buttonSize={size.square}
        iconSize={size.icon}
        accessibilityLabel={translate(`spoken.${isFavourite ? 'removeFavorite' : 'addFavorite'}`, { name: title })}
        onPress={async () => void tellIfRefused(await toggle({ id, isFavourite }), `heart ${id}`)}
      />
    </View>
  )
}

const { getLists } = recipesApi.endpoints

const lists = sharedByTiles(
  { getLists: (babyId) => getLists.initiate(babyId) },
  (state, babyId) => getLists.select(babyId)(state).data,
)

/** Opens the choice of lists for a recipe. It lies beside the heart. */
export function ListButton({ id, title, size = SIZES.medium }: ActionProps) {
  // Until the lists are known the recipe counts as not listed.
  const isListed = useShared(lists, (known) => known?.some(({ recipeIds }) => recipeIds.includes(id)) ?? false)
  return (
    <View style={[styles.action, { right: size.list }]}>
      <IconButton
        iconName="recipeList"
        iconNameMarked="recipeListAdded"
        isMarked={isListed}
        buttonSize={size.square}
        iconSize={size.listIcon}
        accessibilityLabel={translate('spoken.addToList', { name: title })}
        onPress={() => navigate(Routes.recipesAddToListModal, { recipeId: id })}
      />
    </View>
  )
}

const styles = StyleSheet.create({ action: { position: 'absolute', top: 10 } })
