/*
 * Fills the shared food grid with the older tab's tiles. One call of useListedFoods feeds both the
 * grid and the header, which learns from it whether the list is known.
 */
import { memo } from 'react'
import { FoodTile } from '@/common/foods'
import { WalkthroughProvider } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import type { ListedFood } from '../results/customFoods'
import { FoodGrid } from '../results/FoodGrid'
import { openListed } from '../results/openListed'
import { useListedFoods } from '../results/useListedFoods'
import { SearchListHeader } from './SearchListHeader'

const renderItem = (food: ListedFood) => <FoodTile food={food} onPress={openListed} />

export const FoodSearchList = memo(function FoodSearchList() {
  const listed = useListedFoods()
  // Half of what remains after 48: a frame of 390 gives (390 - 48) / 2 = 171 for each card.
  const width = (useFrameWidth() - 48) / 2
  return (
    <WalkthroughProvider section="foods">
      <FoodGrid
        listed={listed}
        cardWidth={width}
        aspectRatio={1.5}
        renderItem={renderItem}
        header={<SearchListHeader isListKnown={listed.list.state === 'known'} />}
      />
    </WalkthroughProvider>
  )
})
