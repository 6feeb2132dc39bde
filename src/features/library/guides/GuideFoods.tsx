/*
 * Lays out a guide's foods as a grid of picture cards, two to a row, below a notice about
 * allergies. The guide's records are first reduced to the few fields a card needs, and the same
 * small object is then used to draw the card, judge its reaction badge and open the food's page.
 */
import { useCallback } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, ReactionBadge } from '@/common/babies'
import type { FoodListGuide } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import type { FoodToJudge } from '@/model/allergens'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { getImageUrl } from '@/model/records'
import { itemsOf } from '@/model/records/collections'
import { foodTitle } from '@/model/records/titles'
import { aeroTheme, Grid, Image, imageRegistry, Shade, Text, useBusy, useFrameWidth } from '@/ui'

type Food = { id: string; title: string; type?: string; picture?: string } & Pick<FoodToJudge, 'attributes'>

/**
 * Only the first food type is shown on a card. Null from the records becomes undefined, as the
 * optional fields of Food require.
 */
const foodsOf = ({ foodListCollection }: FoodListGuide): Food[] =>
  itemsOf(foodListCollection).map(({ sys, title, attributes, featureImage, foodTypeCollection }) => ({
    id: sys.id,
    title: foodTitle(title),
    type: itemsOf(foodTypeCollection)[0]?.name ?? undefined,
    picture: featureImage?.image?.url ?? undefined,
    attributes,
  }))

/**
 * The details page gets the title and picture along with the id. One address serves all three
 * sizes, and without a picture no image is passed at all.
 */
function open({ id, title, picture }: Food) {
  logCustomEvent(BRAZE_EVENTS.IngredientViewed, { ingredient: title })
  const lg = getImageUrl(picture, '?w=480&h=320')
  const image = picture ? { sizes: { lg, xl: lg, md: lg } } : undefined
  navigate(Routes.food, { screen: Routes.foodDetails, params: { id, title, image } })
}

/**
 * The guide brings its whole list at once, so reaching the end has nothing more to load.
 */
const nothing = () => {}

/** The foods that a guide recommends. */
export function GuideFoods({ guide, onRefresh }: { guide: FoodListGuide; onRefresh: () => Promise<unknown> }) {
  const [isRefreshing, refresh] = useBusy(onRefresh)
  // A frame 375 wide gives (375 - 48) / 2 = 163.5 for each card.
  const width = (useFrameWidth() - 48) / 2
  // Stays the same function until the width changes, so a refresh alone doesn't hand the grid a
  // new one.
  const renderItem = useCallback((food: Food) => <FoodCard food={food} width={width} />, [width])
  return (
    <>
      <AllergiesNotKnown />
      <Grid
        items={foodsOf(guide)}
        renderItem={renderItem}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        onScroll={nothing}
        onEndReached={nothing}
      />
    </>
  )
}

function FoodCard({ food, width }: { food: Food; width: number }) {
  // The entry for other foods gets no address even if its record has a picture, which leaves it
  // with the placeholder.
  const uri = food.id === OTHER_FOOD_ID_CONTENTFUL ? undefined : getImageUrl(food.picture, '?w=480&h=480')
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => open(food)}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      <Image
        uri={uri}
        source={imageRegistry.foodIconPlaceholder}
        recyclingKey={food.id}
        style={StyleSheet.absoluteFill}
      />
      <Shade from="bottom" reach={0.6} strength={0.75} />
      <View style={styles.mark}>
        <ReactionBadge food={food} />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} text={food.title} style={styles.title} />
        {food.type ? <Text numberOfLines={1} text={food.type} style={styles.type} /> : null}
      </View>
    </Pressable>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  card: { height: 164, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.backgroundTertiary },
  pressed: { opacity: 0.8 },
  mark: { position: 'absolute', top: 12, left: 12 },
  words: { position: 'absolute', left: 12, right: 12, bottom: 12 },
  title: { ...text.bold.base, fontSize: 15, lineHeight: 20, color: '#FFFFFF' },
  type: { ...text.regular.sm, fontSize: 13, lineHeight: 16, color: '#FFFFFF' },
})
