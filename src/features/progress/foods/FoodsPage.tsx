/*
 * Lists tried foods as cards and runs the removal of one of them. A delete press goes to askFirst,
 * which either removes the food at once or puts it in chosen, and that opens RemoveFoodSheet. If
 * the parent reports a reaction there, the food moves from chosen to reaction, which feeds the
 * report sheet. How the foods are grouped is left to the caller's stagesOf.
 */
import { useCallback, useState } from 'react'
import { ReportAllergenBottomSheet } from '@/common/path'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { tellIfRefused } from '@/common/tellIfRefused'
import { useSilenced } from '@/common/useSilenced'
import { useTAAllergens } from '@/content'
import { type FoodsTried, known, type TriedFood, useGetFoodsTriedQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { TranslationKey } from '@/i18n'
import { allergensToReport, hasValidAllergenMatch, possibleAllergensIn } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { useCardWidth } from '../page/Cards'
import { ListPage } from '../page/ListPage'
import type { Stage } from '../page/StageSections'
import { useWentWell } from '../page/useWentWell'
import { RemoveFoodSheet } from './RemoveFoodSheet'
import { TriedFoodCard } from './TriedFoodCard'
import { hasAllergen, isOwnFoods, toJudge } from './triedFoods'
import { useFoodRemoval } from './useFoodRemoval'

interface FoodsPageProps {
  title: TranslationKey
  emptyText: TranslationKey
  stagesOf: (foodsTried: FoodsTried) => Stage<TriedFood>[]
  /** Taking a food out asks first, whatever the parent has chosen elsewhere. */
  alwaysAsks?: boolean
}

/** Tried foods, which can be opened, taken out, and reported after a reaction. */
export function FoodsPage({ alwaysAsks = false, ...list }: FoodsPageProps) {
  const babyId = useAppSelector(selectActiveBabyId)
  const foodsTried = useGetFoodsTriedQuery({ babyId })
  const { data: series } = useTAAllergens()
  const [isSilenced, silence] = useSilenced('removeFood')
  const { deletingId, remove } = useFoodRemoval()
  const [chosen, setChosen] = useState<TriedFood>()
  const [reaction, setReaction] = useState<TriedFood>()
  const width = useCardWidth()
  const wentWell = useWentWell()

  const askFirst = useCallback(
    async (food: TriedFood) => {
      // One of these is enough to ask. With the question silenced and alwaysAsks off, a food
      // without an allergen goes straight away, but one with an allergen, or the card for the
      // parent's own foods, still opens the sheet.
      if (alwaysAsks || !isSilenced || hasAllergen(food) || isOwnFoods(food)) return setChosen(food)
      // Comparing with true makes a plain boolean of the outcome, so no other truthy value passes
      // as success. No sheet is open on this path to show a failure, so the result goes to
      // tellIfRefused.
      tellIfRefused((await remove(food)) === true, `removal ${food.sys.id}`)
    },
    [alwaysAsks, isSilenced, remove],
  )
  // A new deletingId rebuilds this function, but the cards are memoised and get a plain boolean,
  // so those whose props stay equal are not drawn again by it.
  const renderItem = useCallback(
    (food: TriedFood) => (
      <TriedFoodCard
        key={food.sys.id}
        babyId={babyId}
        food={food}
        width={width}
        wentWell={wentWell(possibleAllergensIn(toJudge(food)))}
        isDeleting={deletingId === food.sys.id}
        onDelete={askFirst}
      />
    ),
    [babyId, width, wentWell, deletingId, askFirst],
  )

  // The sheet offers a report only if the food matches the loaded series and leaves at least one
  // allergen to report. Otherwise it shows its cancel text there.
  const canReport = chosen && hasValidAllergenMatch(chosen, series) && allergensToReport(toJudge(chosen)).length > 0
  // Both states change together, so the question is told to close as the report sheet gets its
  // allergens.
  const report = (food: TriedFood) => {
    setChosen(undefined)
    setReaction(food)
  }
  const endReport = () => setReaction(undefined)

  return (
    <>
      <ListPage {...list} record={known(foodsTried)} renderItem={renderItem}>
        <ReactionsNotKnown />
      </ListPage>
      <RemoveFoodSheet
        food={chosen}
        onRemove={remove}
        onSilence={alwaysAsks ? undefined : silence}
        onReaction={canReport ? report : undefined}
        onClose={() => setChosen(undefined)}
      />
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={reaction && allergensToReport(toJudge(reaction))}
        picture={getImageUrl(reaction?.featureImage?.image?.url)}
        onSuccess={endReport}
        onCancel={endReport}
      />
    </>
  )
}
