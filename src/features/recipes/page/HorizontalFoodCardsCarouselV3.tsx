/*
 * Draws a titled row of food cards that scrolls sideways on a recipe's page. The carousel reads
 * what belongs to the baby, the tried foods and the reaction marks, once for the whole row and
 * hands each tile its share. The tile adds the favourite state of its own food, through a hook
 * that has to run once per food and so can't sit in the carousel's loop. A press on a card pushes
 * the food's page, while a press on the heart stays in the row.
 */
import { memo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { useFoodFavourites } from '@/common/favourites'
import { tellIfRefused } from '@/common/tellIfRefused'
import { Routes, useNavigation } from '@/core/navigation'
import { useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { mayContainAllergen } from '@/model/allergens'
import type { RecipePageFood } from '@/model/records'
import { AeroFoodCard, aeroTheme, type ReactionMark, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'

interface HorizontalFoodCardsCarouselV3Props {
  carouselleTitle: string
  arrayOfItems: readonly RecipePageFood[]
}

/**
 * Stands left of the first card and after each card, so the width arithmetic in the carousel
 * depends on it.
 */
const GAP = 16

/** Foods in a row. Each opens a page of its own, from which the parent comes back here. */
export function HorizontalFoodCardsCarouselV3(props: HorizontalFoodCardsCarouselV3Props) {
  const { carouselleTitle, arrayOfItems } = props
  const { markOfFood } = useReactionMarks()
  const { push } = useNavigation()
  // currentData is empty while another baby's progress loads, so the former baby's tried foods
  // don't show; until it comes each food counts as untried.
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  // Two cards and the edge of a third: in a frame of 390 each is (390 - 56) / 2 = 167 wide in a
  // cell of 183, and 16 + 2 × 183 = 382 leaves 8 for the next card.
  const width = (useFrameWidth() - 56) / 2
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" text={carouselleTitle} style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {arrayOfItems.map((food) => (
          <View key={food.id} style={{ width: width + GAP }}>
            <HorizontalFoodCardTileV3
              item={food}
              width={width}
              isTried={progress?.triedFoodIds?.includes(food.id) ?? false}
              reaction={markOfFood(food)}
              onPress={() => push(Routes.food, { screen: Routes.foodDetails, params: food })}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

interface HorizontalFoodCardTileV3Props {
  item: RecipePageFood
  width: number
  isTried: boolean
  reaction: ReactionMark | undefined
  onPress: () => void
}

const HorizontalFoodCardTileV3 = memo(function HorizontalFoodCardTileV3(props: HorizontalFoodCardTileV3Props) {
  const { item, ...card } = props
  const { isFavourite, apiToggleFavourite } = useFoodFavourites({ food: item, source: 'food-carousel' })
  const toggle = async () => {
    tellIfRefused(await apiToggleFavourite(), `heart ${item.id}`)
  }
  return (
    <AeroFoodCard
      {...card}
      src={item.image.sizes.xl}
      title={item.title}
      foodType={item.foodType[0]}
      isAllergen={mayContainAllergen(item)}
      showFavouriteButton
      isFavourite={isFavourite}
      onFavouritePress={toggle}
    />
  )
})

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { paddingLeft: GAP },
  title: { ...aeroTheme.text.semibold.lg, paddingHorizontal: 16, color: aeroTheme.colors.brandPrimary },
})
