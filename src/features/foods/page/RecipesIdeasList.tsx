import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import type { RelatedRecipe } from '@/model/records'
import { getScreenWidth } from '@/platform'
import { aeroTheme, Image, Text } from '@/ui'

const GAP = 16
/** How much of the screen a tile leaves to the next one. */
const rest = { small: 230, medium: 140 }

interface RecipesIdeasListProps {
  recipes: readonly RelatedRecipe[]
  tileSize?: keyof typeof rest
  onPress?: (recipe: RelatedRecipe) => void
}

const openRecipe = (recipe: RelatedRecipe) => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipe })

/** Meals in a row that is swiped tile by tile. */
export function RecipesIdeasList({ recipes, tileSize = 'medium', onPress = openRecipe }: RecipesIdeasListProps) {
  const width = getScreenWidth() - rest[tileSize]
  return (
    <FlatList
      horizontal
      data={recipes}
      keyExtractor={({ id }) => id}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      decelerationRate={0}
      contentContainerStyle={styles.row}
      renderItem={({ item }) => (
        <Pressable
          accessibilityRole="button"
          onPress={() => onPress(item)}
          style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
        >
          <View style={styles.picture}>
            <Image uri={item.image.sizes?.lg} style={StyleSheet.absoluteFill} />
          </View>
          <Text numberOfLines={2} text={item.title} style={styles.title} />
        </Pressable>
      )}
    />
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: 16 },
  tile: { gap: 8 },
  pressed: { opacity: 0.8 },
  picture: { aspectRatio: 1.5, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.backgroundTertiary },
  title: { ...text.semibold.sm, color: colors.brandPrimary },
})
