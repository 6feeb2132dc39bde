import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image } from '@/ui'
import type { Recipe } from './useRecipe'

/** The recipe's picture with what the baby has to do with it. */
export const RecipeHero = ({ recipe: { picture } }: { recipe: Recipe }) => (
  <View style={styles.picture}>
    {/* The card that was pressed has loaded the small one: it shows until the large one has come. */}
    <Image uri={picture?.lg} style={StyleSheet.absoluteFill} />
    <Image uri={picture?.xl} style={StyleSheet.absoluteFill} />
  </View>
)

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 3 / 2, backgroundColor: aeroTheme.colors.backgroundTertiary },
})
