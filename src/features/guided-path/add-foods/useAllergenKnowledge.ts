import { useMemo } from 'react'
import { useAllergenSeries } from '@/common/path'
import { type Known, known, useGetBabyQuery, useGetFoodsAndSeriesQuery } from '@/core/rest'
import { allergiesOf, toAllergenId } from '@/model/allergens'
import type { AllergenKnowledge } from '@/model/path'

/** What has to be known before a food with an allergen can be chosen for a skill. */
export function useAllergenKnowledge(skill: { babyId: string; skillId: string }): Known<AllergenKnowledge> {
  const foods = useGetFoodsAndSeriesQuery(skill)
  const baby = useGetBabyQuery(skill.babyId)
  const { series } = useAllergenSeries()

  const groups = foods.currentData?.babyAllergens
  const record = baby.currentData
  const knowledge = useMemo((): AllergenKnowledge | undefined => {
    if (!groups || !record) return undefined
    const progress = Object.entries(record.allergensProgress ?? {}).map(([name, status]) => [
      toAllergenId(name),
      status,
    ])
    const allergens = new Map(series?.map(({ sys, allergen }) => [sys.id, allergen ?? undefined]))
    return {
      allergies: allergiesOf(groups),
      progress: Object.fromEntries(progress),
      allergenOfSerie: (id) => allergens.get(id),
    }
  }, [groups, record, series])

  return known({
    currentData: knowledge,
    error: foods.error ?? baby.error,
    refetch: () => Promise.all([foods, baby].map((answer) => answer.error && answer.refetch())),
  })
}
