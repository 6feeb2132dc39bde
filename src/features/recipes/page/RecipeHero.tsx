import { StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { useMealMarks } from '@/common/recipes'
import { AeroStatusBadgeComponent, aeroTheme, Icon, Image, useBottomSheetModalRef } from '@/ui'
import { RecipeAllergenBottomSheet } from './RecipeAllergenBottomSheet'
import { RecipeAllergenWarningBanner } from './RecipeAllergenWarningBanner'
import type { Recipe } from './useRecipe'

/** The recipe's picture with what the baby has to do with it, and what to know before it is served. */
export function RecipeHero({ recipe, onActionsPress }: { recipe: Recipe; onActionsPress: () => void }) {
  const { picture, allergens, content } = recipe
  const { isTried, isBabyAllergic } = useMealMarks().marksOf(recipe)
  const allergenSheet = useBottomSheetModalRef()
  const warning = { allergens, warningContent: content?.allergenDisclaimer }
  return (
    <View>
      <View style={styles.picture}>
        {/* The card that was pressed has loaded the small one: it shows until the large one has come. */}
        <Image uri={picture?.lg} style={StyleSheet.absoluteFill} />
        <Image uri={picture?.xl} style={StyleSheet.absoluteFill} />
        <View style={styles.badges}>
          {isTried && <AeroStatusBadgeComponent status="tried" size="sm" withText />}
          {isBabyAllergic && <AeroStatusBadgeComponent status="babyAllergic" size="sm" withText />}
        </View>
        <View style={styles.actions}>
          <ActionsButton size={30} onPress={onActionsPress} />
        </View>
        <View aria-hidden style={styles.mark}>
          <Icon icon="morsellaTransparent" size={50} color={aeroTheme.colors.backgroundPrimary} />
        </View>
      </View>
      {allergens.length > 0 && (
        <>
          <RecipeAllergenWarningBanner {...warning} onPress={() => allergenSheet.current?.present()} />
          <RecipeAllergenBottomSheet {...warning} sheet={allergenSheet} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 3 / 2, backgroundColor: aeroTheme.colors.backgroundTertiary },
  badges: { position: 'absolute', top: 20, left: 20, flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  actions: { position: 'absolute', top: 20, right: 20 },
  mark: { position: 'absolute', bottom: 8, left: 12, pointerEvents: 'none' },
})
