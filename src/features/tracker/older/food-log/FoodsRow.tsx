/*
 * Draws a scrolling row of food tiles from groups of logs. The caller decides the grouping; here
 * the first log of each group gives the food and the size of the group gives the count. Marks,
 * hearts and notes come from hooks shared by the whole row, so one call serves all tiles.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { useFavouriteIds, useToggleFavourite } from '@/common/favourites'
import { FoodIcon } from '@/common/foods'
import { useFoodHistory } from '@/common/logging/foodHistory'
import { tellIfRefused } from '@/common/tellIfRefused'
import { dataOf } from '@/core/rest'
import { isOwnFood, type PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import { AeroSkeletonView, aeroTheme } from '@/ui'
import type { FoodOf } from '../../shown/foods'
import { openFood } from '../../shown/open'

interface FoodsRowProps {
  /** The logs that each tile stands for. */
  tiles: ReadonlyMap<string, readonly [FoodLog, ...FoodLog[]]>
  /**
   * May give nothing for a log, in which case the tile waits as a skeleton.
   */
  foodOf: FoodOf
  onNotesPress: (food: PickedFood) => void
}

/** Logged foods side by side. */
export function FoodsRow({ tiles, foodOf, onNotesPress }: FoodsRowProps) {
  const { markOfFood } = useReactionMarks()
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite()
  // The history covers more than the tiles' own logs, so a food can offer notes that were written
  // on another day.
  const logsOf = dataOf(useFoodHistory())
  const toggleFavourite = async (food: PickedFood) => {
    // The toggle is told whether the food is a favourite now. Its result goes to tellIfRefused
    // with a name made from the food's id, so two foods have different names.
    const isSaved = await toggle(food, favouriteIds.has(food.id))
    tellIfRefused(isSaved, `heart ${food.id}`)
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.place}
      contentContainerStyle={styles.row}
    >
      {Array.from(tiles, ([key, logs]) => {
        // The type promises at least one log in a group, so the first can be read without a check.
        const food = foodOf(logs[0])
        if (!food) return <Waiting key={key} />
        // Stays undefined until the history is known, and notes of only spaces do not count.
        // Without it the tile gets no handler for notes.
        const hasNotes = logsOf?.(food).some(({ note }) => note.trim())
        return (
          <FoodIcon
            key={key}
            image={food.image}
            title={food.title}
            text={food.categories?.[0]?.name}
            occurrences={logs.length}
            reaction={markOfFood(food)}
            onPress={() => openFood(food)}
            onNotesPress={hasNotes ? () => onNotesPress(food) : undefined}
            isFavorite={favouriteIds.has(food.id)}
            onFavoritePress={isOwnFood(food) ? undefined : () => toggleFavourite(food)}
          />
        )
      })}
    </ScrollView>
  )
}

const { backgroundTertiary } = aeroTheme.colors

/**
 * Keeps the place of a tile whose food is not there yet. The fixed 122 by 173 is more than the
 * shapes fill, which take 110 across and 110 + 8 + 14 = 132 down.
 */
const Waiting = () => (
  <View style={styles.waiting}>
    <AeroSkeletonView width={110} height={110} borderRadius={12} backgroundColor={backgroundTertiary} />
    <AeroSkeletonView width={80} height={14} borderRadius={7} backgroundColor={backgroundTertiary} />
  </View>
)

const styles = StyleSheet.create({
  // Tiles leave room for a second line of their title.
  place: { marginBottom: -12 },
  // The last tile brings some room of its own.
  row: { paddingLeft: 20, paddingRight: 8 },
  waiting: { gap: 8, width: 122, height: 173 },
})
