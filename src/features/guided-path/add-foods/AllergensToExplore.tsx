/*
 * Lists the foods that would begin an allergen series, as cards to choose from. The series come
 * from the knowledge, drop out when they are reported or their food is incomplete, and are ordered
 * by the skill's offer before they are grouped into rows for the list. Placeholders stand in until
 * the knowledge arrives, and a failed load gives way to a retry. A press goes to the caller, while
 * the card itself follows the store to show whether it is chosen.
 */
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { selectChoice } from '@/common/skill-choice'
import type { FoodsAndSeries, Known, SkillFoodOption } from '@/core/rest'
import { selectHighRiskFoodsIds, useAppSelector } from '@/core/store'
import { toAllergenId } from '@/model/allergens'
import { mayBeOffered, reactionTo } from '@/model/path'
import { LoadingFailed, Rows } from '@/ui'
import { type FoodsRow, Placeholder, type PlaceholderRow, placeholders, rowsOfFoods } from '../foodRows'
import { byNovelty } from './byNovelty'
import { FoodChoice } from './FoodChoice'
import { optionOfSerie } from './foodOptions'
import type { PathKnowledge } from './useAllergenKnowledge'

interface AllergensToExploreProps {
  offer: FoodsAndSeries | undefined
  knowledge: PathKnowledge | undefined
  /** What has to be known before one can be chosen. */
  needs: Known<unknown>
  triedIds: readonly string[]
  width: number
  onPress: (food: SkillFoodOption) => void
}

/** The foods that begin a series, without the one that the page before shows. */
export function AllergensToExplore({ offer, knowledge, needs, triedIds, width, onPress }: AllergensToExploreProps) {
  const { displayedAllergenFood } = useAppSelector(selectChoice)
  // Frozen at mount, since choosing an allergen also sets displayedAllergenFood: read live, the
  // food just pressed would drop out of this list.
  const [shownBefore] = useState(displayedAllergenFood?.sys.id)
  const highRisk = useAppSelector(selectHighRiskFoodsIds)

  const foods = useMemo(() => {
    if (!knowledge) return undefined
    const isReported = ({ allergen }: { allergen?: string | null }) =>
      knowledge.progress[toAllergenId(allergen ?? '')] === 'reported'
    // optionOfSerie fills missing fields with empty text, which counts as false here, so a food
    // without an id, a first type name or a picture is left out.
    const isWhole = ({ sys, foodTypeCollection, featureImage }: SkillFoodOption) =>
      sys.id && foodTypeCollection.items[0]?.name && featureImage?.image.url
    const all = knowledge.series
      .filter((serie) => !isReported(serie))
      .map(optionOfSerie)
      .filter((food) => isWhole(food) && food.sys.id !== shownBefore)
    // The ranks for the sort below: the first id has rank 0, the second 1, and a food that isn't
    // among them gets -1 from indexOf and so stands before both.
    const ofSkill = byNovelty(offer?.newAllergenFoods ?? [], knowledge).map(({ sys }) => sys.id)
    return [...all].sort((a, b) => ofSkill.indexOf(a.sys.id) - ofSkill.indexOf(b.sys.id))
  }, [knowledge, offer, shownBefore])

  const rows = useMemo(
    (): (FoodsRow | PlaceholderRow)[] => (foods ? rowsOfFoods('series', foods) : placeholders('series', 6)),
    [foods],
  )
  const renderRow = useCallback(
    (row: FoodsRow | PlaceholderRow) =>
      row.kind === 'placeholder' ? (
        <Placeholder width={width} />
      ) : (
        <View style={styles.foods}>
          {row.foods.map((food) => {
            const reaction = knowledge && reactionTo(food, knowledge)
            return (
              <FoodChoice
                key={food.sys.id}
                food={food}
                width={width}
                isTried={triedIds.includes(food.sys.id)}
                isHighRisk={highRisk.includes(food.sys.id)}
                reaction={reaction}
                canBeChosen={!knowledge || mayBeOffered(food, knowledge)}
                onPress={onPress}
              />
            )
          })}
        </View>
      ),
    [width, triedIds, highRisk, knowledge, onPress],
  )
  // Has to stay below the hooks, which must run on every render. Knowledge that is already there
  // keeps the list, even if needs has failed.
  if (!knowledge && needs.state === 'failed') return <LoadingFailed onRetry={needs.retry} />
  return <Rows rows={rows} renderRow={renderRow} contentContainerStyle={styles.content} />
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  foods: { flexDirection: 'row', gap: 16, marginBottom: 16 },
})
