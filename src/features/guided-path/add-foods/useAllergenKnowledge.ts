import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { useAllergenSeries } from '@/common/path'
import { useKnownReactions } from '@/common/reactions/open/useOpenReactions'
import type { AllergenSerie } from '@/content'
import { dataOf, type Known, known, together, useGetBabyQuery } from '@/core/rest'
import { allergiesOf, suspectsOf, toAllergenId } from '@/model/allergens'
import type { AllergenKnowledge } from '@/model/path'

/** With the series by which allergens are introduced, so that nobody reads another copy that may not be there yet. */
export type PathKnowledge = AllergenKnowledge & { series: readonly AllergenSerie[] }

/** What has to be known before a food with an allergen can be chosen for a skill. */
export function useAllergenKnowledge(babyId: string): Known<PathKnowledge> {
  const baby = known(useGetBabyQuery(babyId))
  const series = known(useAllergenSeries())
  const allergies = useBabyAllergies()
  const reactions = useKnownReactions()

  const [record, allSeries, reactsTo, open] = [dataOf(baby), dataOf(series), dataOf(allergies), dataOf(reactions)]
  const knowledge = useMemo((): PathKnowledge | undefined => {
    if (!record || !allSeries || !reactsTo || !open) return undefined
    const progress = Object.entries(record.allergensProgress ?? {}).map(([name, status]) => [
      toAllergenId(name),
      status,
    ])
    const allergens = new Map(allSeries.map(({ sys, allergen }) => [sys.id, allergen ?? undefined]))
    return {
      allergies: reactsTo,
      suspects: allergiesOf(suspectsOf(open)),
      progress: Object.fromEntries(progress),
      allergenOfSerie: (id) => allergens.get(id),
      series: allSeries,
    }
  }, [record, allSeries, reactsTo, open])

  const needed = together({ baby, series, allergies, reactions })
  return knowledge ? { state: 'known', data: knowledge } : needed.state === 'known' ? { state: 'loading' } : needed
}
