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
  return (
    <>
      <RecipePicture
        recipe={recipe}
        warning={
          allergens.length > 0 && (
            <RecipeAllergenWarningBanner {...warning} onPress={() => allergenSheet.current?.present()} />
          )
        }
      >
        {onActionsPress && (
          <View style={styles.actions}>
            <ActionsButton size={30} onPress={onActionsPress} />
          </View>
        )}
      </RecipePicture>
      {allergens.length > 0 && <RecipeAllergenBottomSheet {...warning} sheet={allergenSheet} />}
    </>
  )
}

const styles = StyleSheet.create({ actions: { position: 'absolute', top: 20, right: 20 } })
