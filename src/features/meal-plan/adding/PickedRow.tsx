import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { navigate, Routes } from '@/core/navigation'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { aeroTheme, Text } from '@/ui'
import { ItemPicture, type ItemPictureProps } from '../ItemPicture'

/** The page shows what is known of a food or meal while it loads the rest. */
function openDetails({ type, quantity: _, unit: __, image, ...item }: ShoppingListSelectedItem) {
  const md = image?.sizes?.md
  const params = { ...item, image: { sizes: { square: md, xl: md, lg: md, ...image?.sizes } } }
  if (type === 'food') navigate(Routes.food, { screen: Routes.foodDetails, params: { ...params, isCustom: false } })
  else navigate(Routes.recipes, { screen: Routes.recipeDetails, params })
}

interface PickedRowProps {
  item: ShoppingListSelectedItem
  lines?: number
  /** Takes the place of a missing picture; where absent it tells foods from meals. */
  drawing?: ItemPictureProps['kind']
  /** Below the title. */
  below?: ReactNode
  /** At the right. */
  children: ReactNode
}

/** Something to put on the list; its picture and title lead to its page. */
export function PickedRow({ item, lines = 1, drawing, below, children }: PickedRowProps) {
  const { title, type, isCustom = false, image } = item
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Pressable
          accessibilityRole={isCustom ? undefined : 'button'}
          disabled={isCustom}
          onPress={() => openDetails(item)}
          style={({ pressed }) => [styles.name, pressed && styles.pressed]}
        >
          <ItemPicture
            kind={drawing ?? (isCustom ? 'custom' : type === 'recipe' ? 'meal' : 'food')}
            uri={isCustom ? undefined : image?.sizes?.md}
            isRound={type === 'food' && !isCustom}
          />
          <Text numberOfLines={lines} text={title} style={styles.title} />
          <View>{item.type === 'food' ? <ReactionBadge food={item} /> : <ReactionBadge meal={item} />}</View>
        </Pressable>
        {below}
      </View>
      {children}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSecondary,
  },
  texts: { flex: 1, paddingVertical: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  title: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
})
