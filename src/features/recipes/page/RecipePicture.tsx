import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMealMarks } from '@/common/recipes'
import { AeroStatusBadgeComponent, aeroTheme, Icon, Image } from '@/ui'
import type { Recipe } from './useRecipe'

interface RecipePictureProps {
  recipe: Recipe
  showsTried?: boolean
  /** Stands over the lower edge, where it moves nothing when it comes late. */
  warning?: ReactNode
  /** Lie over the picture. */
  children: ReactNode
}

/** The recipe's picture with what the baby has to do with it. */
export function RecipePicture({ recipe, showsTried, warning, children }: RecipePictureProps) {
  const { picture } = recipe
  const { isTried, reaction } = useMealMarks().marksOf(recipe)
  return (
    <View style={styles.picture}>
      {/* The card that was pressed has loaded the small one: it shows until the large one has come. */}
      <Image uri={picture?.lg} style={StyleSheet.absoluteFill} />
      <Image uri={picture?.xl} style={StyleSheet.absoluteFill} />
      <View style={styles.badges}>
        {showsTried && isTried && <AeroStatusBadgeComponent status="tried" size="sm" withText />}
        {reaction && <AeroStatusBadgeComponent status={reaction} size="sm" withText />}
      </View>
      {children}
      <View style={styles.foot}>
        <View aria-hidden style={styles.mark}>
          <Icon icon="morsellaTransparent" size={50} color={aeroTheme.colors.brandPrimary} />
        </View>
        {warning}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 3 / 2, backgroundColor: aeroTheme.colors.backgroundTertiary },
  badges: { position: 'absolute', top: 20, left: 20, flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  mark: { marginLeft: 10, marginBottom: 10, pointerEvents: 'none' },
})
