/*
 * Lays foods out two to a row and hands the rows to TrackerList, which does the rest. A food that
 * is not loaded yet gets a grey tile in its place, so the pairs stay as they are when it arrives.
 */
import { type ComponentProps, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { FoodTile } from '@/common/foods'
import type { PickedFood } from '@/model/foods'
import { AeroSkeletonView, aeroTheme } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { openFood } from '../../shown/open'
import { type ListRow, TrackerList } from './TrackerList'

type Labels = Pick<ComponentProps<typeof FoodTile>, 'accentedLabel' | 'primaryLabel' | 'showCategory'>

interface FoodTilesProps extends Omit<ComponentProps<typeof TrackerList>, 'rows'> {
  /** What isn't loaded yet is known by its id alone. */
  foods: readonly { id: string; food?: PickedFood }[]
  /** Has to stay the same as long as the labels do. */
  labelsOf?: (food: PickedFood) => Labels
}

/** Foods in two columns. */
export function FoodTiles({ foods, labelsOf, ...list }: FoodTilesProps) {
  // A labelsOf made anew on each drawing would rebuild all rows each time.
  const rows = useMemo(() => {
    const tileOf = ({ id, food }: FoodTilesProps['foods'][number]) =>
      food ? <FoodTile key={id} food={food} onPress={openFood} {...labelsOf?.(food)} /> : <WaitingTile key={id} />
    // Even positions open a row and odd ones add nothing: five foods give rows at 0, 2 and 4, the
    // last with one tile. A row goes by the id of its first food.
    return foods.flatMap((food, index): ListRow[] => {
      if (index % 2) return []
      const pair = foods.slice(index, index + 2)
      return [{ id: food.id, kind: 'foods', element: <View style={styles.pair}>{pair.map(tileOf)}</View> }]
    })
  }, [foods, labelsOf])
  return <TrackerList {...list} rows={rows} />
}

function WaitingTile() {
  // Two side paddings of 16 and the gap of 16 make 48, so each tile gives up 24: a frame of 390
  // leaves 171, and a height of 114.
  const width = useFrameWidth() / 2 - 24
  return (
    <AeroSkeletonView
      width={width}
      height={width / 1.5}
      borderRadius={4}
      backgroundColor={aeroTheme.colors.backgroundTertiary}
    />
  )
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingBottom: 20 },
})
