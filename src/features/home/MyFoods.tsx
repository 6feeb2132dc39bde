import { useMemo } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useAllergyMarks } from '@/common/babies'
import { openFood } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import type { CurrentSkills } from '@/core/rest'
import { translate } from '@/i18n'
import { isFoodAllergen } from '@/model/allergens'
import { getSkillsToProcess } from '@/model/path'
import { getImageUrl } from '@/model/records'
import { AeroFoodCard } from '@/ui'
import { openFirst } from './meals/homeMeals'
import { Section } from './Section'

const WIDTH = 187
const GAP = 16

interface MyFoodsProps {
  current: CurrentSkills
  triedIds: readonly string[] | undefined
}

/** The foods that the baby is to try next. */
export function MyFoods({ current, triedIds }: MyFoodsProps) {
  const foods = useMemo(
    () =>
      openFirst(
        getSkillsToProcess(current).flatMap(({ skillId, foods }) => foods.map((food) => ({ ...food, skillId }))),
      ),
    [current],
  )
  const { isAllergicFood } = useAllergyMarks()
  if (foods.length === 0) return null
  return (
    <Section
      title={translate('tastara.homeScreen.myFoods')}
      onViewAll={() =>
        navigate(Routes.myFoodsAndMeals, { screen: Routes.myFoodsAndMeals, params: { defaultTab: 'food' } })
      }
    >
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={foods}
        keyExtractor={({ skillId, id }) => `${skillId} ${id}`}
        getItemLayout={(_, index) => ({ length: WIDTH + GAP, offset: index * (WIDTH + GAP), index })}
        initialNumToRender={3}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <AeroFoodCard
            src={getImageUrl(item.image, '?w=480&h=320')}
            width={WIDTH}
            title={item.title}
            foodType={item.foodType?.[0] ?? translate('tastara.homeScreen.myFoodsAndMealsScreen.foodTypeDefault')}
            isTried={triedIds?.includes(item.id)}
            isAllergen={isFoodAllergen(item.allergens)}
            isBabyAllergic={isAllergicFood({ title: item.title, attributes: item })}
            onPress={() => openFood(item)}
          />
        )}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 20, gap: GAP } })
