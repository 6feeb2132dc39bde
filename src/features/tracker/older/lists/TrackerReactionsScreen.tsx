/*
 * Shows the foods with at least one logged reaction, under a few words of advice. The baby's
 * stored logs are read, cut down to those with reactions and sorted by food, and each food found
 * becomes a tile. The logs and the foods are loaded apart, so a tile can wait for its food while
 * the list already stands.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dataOf, known, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { readFoodLogs, sortIntoFoods } from '@/model/logs'
import { aeroTheme, Text } from '@/ui'
import { useFoodsOf } from '../../shown/foods'
import { FoodTiles } from './FoodTiles'

const empty = { title: 'reactions.noReactions', text: 'reactions.foodReactions' } as const

/** The foods that the baby reacted to. */
export function TrackerReactionsScreen() {
  const answer = useGetLogsForBabyQuery(useAppSelector(selectActiveBabyId))
  const history = known(answer)
  const all = dataOf(history)?.foods
  const logs = useMemo(() => readFoodLogs(all ?? []).filter(({ reactions }) => reactions.length > 0), [all])
  const foodOf = useFoodsOf(logs)
  // One log is enough to look up the food, so the first of each group is taken: three reactions to
  // one food give one tile.
  const foods = useMemo(
    () => Array.from(sortIntoFoods(logs), ([id, [log]]) => ({ id, food: foodOf(log) })),
    [logs, foodOf],
  )
  return <FoodTiles answer={history} foods={foods} head={advice} empty={empty} onRefresh={answer.refetch} />
}

const Advice = () => (
  <View style={styles.advice}>
    <Text accessibilityRole="header" tx="reactions.foodReactionsV2" style={styles.title} />
    <Text tx="reactions.description" style={styles.box} />
  </View>
)
/**
 * Made once, so the head is the same object on each drawing. The styles below are not set yet at
 * this point, but Advice reads them only when it is drawn.
 */
const advice = <Advice />

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  advice: { gap: 12, paddingHorizontal: 16, paddingBottom: 20 },
  title: { ...text.bold.lg, textAlign: 'center', color: colors.brandPrimary },
  box: {
    ...text.regular.sm,
    padding: 16,
    borderRadius: 12,
    textAlign: 'center',
    color: colors.brandPrimary,
    backgroundColor: colors.backgroundTertiary,
    overflow: 'hidden',
  },
})
