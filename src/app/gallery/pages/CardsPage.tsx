/*
 * Shows food and meal cards in combinations of badges, selection, favourite and delete or close
 * states. Two flags drive the interactive cards and are shared between them, so a press on one
 * card can change another. Pictures come either from the bundled registry or as a URL, and some
 * cards have none.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { translate } from '@/i18n'
import { settings } from '@/platform'
import { AeroFoodCard, AeroMealCard } from '@/ui/cards'
import { imageRegistry } from '@/ui/pictures'
import { Sample } from '../Sample'

/**
 * Lets a card receive a handler without any effect.
 */
const nothing = () => {}
/**
 * Builds a URL below the configured image origin: 'meal' gives the path /gallery/meal.png,
 * requested at a width of 600. The name is not encoded, so it must be fit for a URL as it stands.
 */
const picture = (name: string) => `${settings.CONTENTFUL_IMAGE_ORIGIN}/gallery/${name}.png?w=600`

export const CardsPage = () => {
  const [isChosen, setChosen] = useState(true)
  const [isFavourite, setFavourite] = useState(true)
  const { width } = useWindowDimensions()
  // Card width for two columns, capped for wide windows. A window of 390 gives (390 - 48) / 2 =
  // 171, one of 1024 gives (480 - 48) / 2 = 216.
  const half = (Math.min(width, 480) - 48) / 2
  const name = (food: 'egg' | 'peanut' | 'dairy' | 'fish') => translate(`filters.options.allergens.${food}`)
  // Spread into a food card and a meal card, so pressing the heart on either switches both.
  const favourite = { showFavouriteButton: true, isFavourite, onFavouritePress: () => setFavourite(!isFavourite) }
  // Spread into two food cards, one selected by `isChosen` and the other by its negation. A press
  // on either flips the flag, so exactly one of the two is selected.
  const choice = { selectionMode: true, onPress: () => setChosen(!isChosen) }
  // The meal card with `selectionMode` keeps its selection press apart from `onPress`: only the
  // former flips `isChosen`. Cards in the horizontal scrollers get no width, which leaves the size
  // to the card.
  return (
    <>
      <Sample name="AeroFoodCard">
        <View style={styles.grid}>
          <AeroFoodCard
            reaction={undefined}
            width={half}
            src={imageRegistry.allergenEgg}
            title={name('egg')}
            foodType="protein"
            isTried
            {...favourite}
          />
          <AeroFoodCard
            reaction={undefined}
            width={half}
            src={picture('salmon')}
            title={name('fish')}
            foodType="protein"
            isAllergen
            onPress={nothing}
          />
          <AeroFoodCard
            width={half}
            src={imageRegistry.allergenPeanut}
            title={name('peanut')}
            reaction="babyAllergic"
            isAllergen
            {...choice}
            isSelected={isChosen}
          />
          <AeroFoodCard
            reaction={undefined}
            width={half}
            title={translate('common.exploreFoods')}
            isTried
            isHighRisk
            isAllergen
            {...choice}
            isSelected={!isChosen}
          />
          <AeroFoodCard
            reaction={undefined}
            width={half}
            src={imageRegistry.allergenDairy}
            title={name('dairy')}
            foodType="dairy"
            isTried
            isAllergen
            expandBadges
            onDeletePress={nothing}
          />
          <AeroFoodCard
            reaction={undefined}
            width={half}
            src={imageRegistry.allergenFish}
            title={name('fish')}
            isHighRisk
            onDeletePress={nothing}
            isDeleting
          />
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {(['egg', 'peanut', 'dairy', 'fish'] as const).map((food) => (
            <AeroFoodCard
              reaction={undefined}
              key={food}
              title={name(food)}
              foodType="vegetable"
              isTried={food === 'egg'}
            />
          ))}
        </ScrollView>
      </Sample>
      <Sample name="AeroMealCard">
        <AeroMealCard
          reaction={undefined}
          src={picture('meal')}
          title={translate('walkthrough.meals.my')}
          isTried
          {...favourite}
          selectionMode
          isSelected={isChosen}
          selectionButtonOnPress={() => setChosen(!isChosen)}
          onPress={nothing}
        />
        <AeroMealCard
          src={picture('series')}
          title={translate('common.recipes')}
          badgeText={translate('tastara.homeScreen.allergenIntroduction')}
          reaction="babyAllergic"
          closeButton
          onPress={nothing}
        />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          <AeroMealCard
            reaction={undefined}
            size="sm"
            square
            src={picture('square')}
            title={translate('walkthrough.meals.my')}
            isTried
            closeButton
            closeButtonLoading
          />
          <AeroMealCard
            reaction={undefined}
            size="sm"
            square
            title={translate('common.recipes')}
            selectionMode
            selectionModeLoading
          />
        </ScrollView>
      </Sample>
    </>
  )
}

/**
 * The grid's gap counts against the 48 taken off in `half`: two cards of 171 and the gap make 358
 * of 390.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  row: { gap: 16 },
})
