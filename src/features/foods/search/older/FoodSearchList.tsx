import { memo, useCallback } from 'react'
import { FoodTile } from '@/common/foods'
import { dataOf } from '@/core/rest'
import { isMarkedAllergic } from '@/model/allergens'
import { WalkthroughProvider } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import type { ListedFood } from '../results/customFoods'
import { FoodGrid } from '../results/FoodGrid'
import { openListed } from '../results/openListed'
import { useListedFoods } from '../results/useListedFoods'
import { SearchListHeader } from './SearchListHeader'

export const FoodSearchList = memo(function FoodSearchList() {
  const listed = useListedFoods()
  const reactsTo = dataOf(listed.allergies)
  const width = (useFrameWidth() - 48) / 2
  const renderItem = useCallback(
    (food: ListedFood) => (
      <FoodTile food={food} isBabyAllergic={isMarkedAllergic(food, reactsTo)} onPress={openListed} />
    ),
    [reactsTo],
  )
  return (
    <WalkthroughProvider section="foods">
      <FoodGrid
        listed={listed}
        cardWidth={width}
        renderItem={renderItem}
        header={<SearchListHeader isListKnown={listed.list.state === 'known'} />}
      />
    </WalkthroughProvider>
  )
})
