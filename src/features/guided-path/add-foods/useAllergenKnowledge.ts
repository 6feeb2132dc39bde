import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { useAllergenSeries } from '@/common/path'
import { useReactions } from '@/common/reactions/answer'
import type { AllergenSerie } from '@/content'
import { dataOf, type Known, known, together, useGetBabyQuery } from '@/core/rest'
import { toAllergenId } from '@/model/allergens'
import type { AllergenKnowledge } from '@/model/path'

/** With the series by which allergens are introduced, so that nobody reads another copy that may not be there yet. */
export type PathKnowledge = AllergenKnowledge & { series: readonly AllergenSerie[] }

/** What is known of a baby's allergens, which marks the foods, and what choosing one for a skill still needs. */
export function useAllergenKnowledge(babyId: string) {
  const baby = known(useGetBabyQuery(babyId))
  const series = known(useAllergenSeries())
  const allergies = useBabyAllergies()
  const { suspected, isCertain, doubt } = useReactions()

  const [record, allSeries, reactsTo] = [dataOf(baby), dataOf(series), dataOf(allergies)]
  const knowledge = useMemo((): PathKnowledge | undefined => {
    if (!record || !allSeries || !reactsTo) return undefined
    const progress = Object.entries(record.allergensProgress ?? {}).map(([name, status]) => [
      toAllergenId(name),
      status,
    ])
    const allergens = new Map(allSeries.map(({ sys, allergen }) => [sys.id, allergen ?? undefined]))
    return {
      allergies: reactsTo,
      suspects: suspected,
      progress: Object.fromEntries(progress),
      allergenOfSerie: (id) => allergens.get(id),
      series: allSeries,
      isCertain,
    }
  }, [record, allSeries, reactsTo, suspected, isCertain])

  const reactions: Known<true> = isCertain ? { state: 'known', data: true } : (doubt ?? { state: 'loading' })
  return { knowledge, needs: together({ baby, series, allergies, reactions }) }
}
