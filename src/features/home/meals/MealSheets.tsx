import { useMemo, useRef, useState } from 'react'
import { ReportAllergenBottomSheet, reportSerie } from '@/common/path'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { toAllergenId } from '@/model/allergens'
import type { HomeRecipeItem, RunningSerie } from './homeMeals'
import { MealActionsSheet } from './MealActionsSheet'
import { MealRemoval } from './MealRemoval'

interface MealSheetsProps {
  babyId: string
  /** The meal whose options are open. */
  chosen: HomeRecipeItem | undefined
  onChosen: (meal: HomeRecipeItem | undefined) => void
  /** The series that the baby may have reacted to. */
  reaction: RunningSerie | undefined
  onReaction: (serie: RunningSerie | undefined) => void
}

/** All that opens over the meals: a meal's options, the question before it goes, and the report of a reaction. */
export function MealSheets({ babyId, chosen, onChosen, reaction, onReaction }: MealSheetsProps) {
  const [discarded, setDiscarded] = useState<HomeRecipeItem>()
  /** However often its report is tried, it is one reaction. */
  const told = useRef<RunningSerie>(undefined)
  const report = async () => {
    if (!reaction) return false
    const isSaved = await reportSerie(babyId, reaction.skillId, reaction.serieId)
    if (told.current !== reaction)
      logCustomEvent(BRAZE_EVENTS.TA_Allergic_Reaction, { allergen: reaction.serieAllergen })
    told.current = reaction
    return isSaved
  }
  return (
    <>
      <MealActionsSheet
        babyId={babyId}
        meal={chosen}
        onDiscard={(meal) => {
          onChosen(undefined)
          setDiscarded(meal)
        }}
        onClose={() => onChosen(undefined)}
      />
      <MealRemoval
        babyId={babyId}
        meal={discarded}
        onReportAllergen={(ofMeal) => {
          setDiscarded(undefined)
          onReaction(ofMeal)
        }}
        onClose={() => setDiscarded(undefined)}
      />
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={useMemo(() => reaction && [toAllergenId(reaction.serieAllergen)], [reaction])}
        onReport={report}
        onSuccess={() => onReaction(undefined)}
        onCancel={() => onReaction(undefined)}
      />
    </>
  )
}
