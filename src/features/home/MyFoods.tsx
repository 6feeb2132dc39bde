/*
 * Shows the foods of the skills still to be worked on as a row of cards that scrolls sideways. The
 * foods of those skills are flattened into one list, each marked with its skill, and put in order
 * by openFirst. Only the first part of that list, as far as drawn allows, becomes cards. A tap
 * opens the food, and the header link leads to the full list with its food tab chosen.
 */
import { useMemo } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { openFood } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import type { CurrentSkills } from '@/core/rest'
import { translate } from '@/i18n'
import { isFoodAllergen } from '@/model/allergens'
import { getSkillsToProcess } from '@/model/path'
import { getImageUrl } from '@/model/records'
import { AeroFoodCard, useDrawnSoFar } from '@/ui'
import { openFirst } from './meals/homeMeals'
import { Section } from './Section'

interface MyFoodsProps {
  current: CurrentSkills
  /**
   * While undefined, isTried is undefined too, so a card isn't told that its food is untried.
   */
  triedIds: readonly string[] | undefined
}

/** The foods that the baby is to try next. */
export function MyFoods({ current, triedIds }: MyFoodsProps) {
  // The skillId is copied onto each food because the flat list loses its grouping. Together with
  // the food's id it forms the key, so a food that belongs to two skills still gives two distinct
  // keys.
  const foods = useMemo(
    () =>
      openFirst(
        getSkillsToProcess(current).flatMap(({ skillId, foods }) => foods.map((food) => ({ ...food, skillId }))),
      ),
    [current],
  )
  const { markOfFood } = useReactionMarks()
  // This hook has to stay above the return for an empty list, or the number of hooks would differ
  // between renders.
  const drawn = useDrawnSoFar(foods.length, 3, 3)
  // Without foods the title and its link disappear as well.
  if (foods.length === 0) return null
  return (
    <Section
      title={translate('tastara.homeScreen.myFoods')}
      onViewAll={() =>
        navigate(Routes.myFoodsAndMeals, { screen: Routes.myFoodsAndMeals, params: { defaultTab: 'food' } })
      }
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {foods.slice(0, drawn).map((food) => (
          <AeroFoodCard
            key={`${food.skillId} ${food.id}`}
            src={getImageUrl(food.image, '?w=480&h=320')}
            width={187}
            title={food.title}
            foodType={food.foodType?.[0] ?? translate('tastara.homeScreen.myFoodsAndMealsScreen.foodTypeDefault')}
            isTried={triedIds?.includes(food.id)}
            isAllergen={isFoodAllergen(food)}
            reaction={markOfFood(food)}
            onPress={() => openFood(food)}
          />
        ))}
      </ScrollView>
    </Section>
  )
}

/**
 * The padding belongs to the content of the scroll view, so cards start at 20 but can pass under
 * the edges while scrolling.
 */
const styles = StyleSheet.create({ row: { paddingHorizontal: 20, gap: 16 } })
