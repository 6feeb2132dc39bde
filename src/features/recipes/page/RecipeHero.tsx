/*
 * Joins a recipe's picture with its allergen warning, as a strip on the picture and a sheet that
 * the strip opens. Both get the same warning object, so their words agree. Without onActionsPress
 * the actions button is left out.
 */
import { StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { useBottomSheetModalRef } from '@/ui'
import { RecipeAllergenBottomSheet } from './RecipeAllergenBottomSheet'
import { RecipeAllergenWarningBanner } from './RecipeAllergenWarningBanner'
import { RecipePicture } from './RecipePicture'
import type { Recipe } from './useRecipe'

/** The recipe's picture with the way to its actions, and what to know before it is served. */
export function RecipeHero({ recipe, onActionsPress }: { recipe: Recipe; onActionsPress?: () => void }) {
  const { allergens = [], content } = recipe
  const allergenSheet = useBottomSheetModalRef()
  const warning = { allergens, warningContent: content?.allergenDisclaimer }
  // Either source is enough: editors' words with no allergens listed still give a warning. Boolean
  // turns null, undefined and an empty string into false, which draws nothing.
  const hasWarning = allergens.length > 0 || Boolean(warning.warningContent)
  return (
    <>
      <RecipePicture
        showsTried
        recipe={recipe}
        warning={
          hasWarning && <RecipeAllergenWarningBanner {...warning} onPress={() => allergenSheet.current?.present()} />
        }
      >
        {onActionsPress && (
          <View style={styles.actions}>
            <ActionsButton size={30} onPress={onActionsPress} />
          </View>
        )}
      </RecipePicture>
      {hasWarning && <RecipeAllergenBottomSheet {...warning} sheet={allergenSheet} />}
    </>
  )
}

const styles = StyleSheet.create({ actions: { position: 'absolute', top: 20, right: 20 } })
