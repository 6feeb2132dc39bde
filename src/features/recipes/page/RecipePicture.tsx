import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMealMarks } from '@/common/recipes'
import { AeroStatusBadgeComponent, aeroTheme, Icon, Image } from '@/ui'
import type { Recipe } from './useRecipe'

/** The recipe's picture with what the baby has to do with it. Its children lie over it. */
export function RecipePicture({ recipe, children }: { recipe: Recipe; children: ReactNode }) {
  const { picture } = recipe
  const { isTried, isBabyAllergic } = useMealMarks().marksOf(recipe)
  return (
    <View style={styles.picture}>
      {/* The card that was pressed has loaded the small one: it shows until the large one has come. */}
      <Image uri={picture?.lg} style={StyleSheet.absoluteFill} />
      <Image uri={picture?.xl} style={StyleSheet.absoluteFill} />
      <View style={styles.badges}>
        {isTried && <AeroStatusBadgeComponent status="tried" size="sm" withText />}
        {isBabyAllergic && <AeroStatusBadgeComponent status="babyAllergic" size="sm" withText />}
      </View>
      {children}
      <View aria-hidden style={styles.mark}>
        <Icon icon="morsellaTransparent" size={50} color={aeroTheme.colors.backgroundPrimary} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 3 / 2, backgroundColor: aeroTheme.colors.backgroundTertiary },
  badges: { position: 'absolute', top: 20, left: 20, flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  mark: { position: 'absolute', bottom: 8, left: 12, pointerEvents: 'none' },
})
