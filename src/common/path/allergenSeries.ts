import { useMemo } from 'react'
import { type AllergenSerie, getImageUrl, useTAAllergens } from '@/content'
import { toAllergenId } from '@/model/allergens'
import { itemsOf } from '@/model/records/collections'

/** The series with which the path introduces allergens, one for each; none as long as they aren't known. */
export function useAllergenSeries() {
  const answer = useTAAllergens()
  const { data } = answer
  const series = useMemo(() => data && itemsOf(data.orvantaSerieCollection), [data])
  return { ...answer, currentData: series, series }
}

export const serieOfAllergen = (series: readonly AllergenSerie[] | undefined, allergen: string) =>
  series?.find((serie) => serie.allergen && toAllergenId(serie.allergen) === toAllergenId(allergen))

/** Of the food that introduces the allergen, as small as sheets show it. */
export const pictureOfAllergen = (series: readonly AllergenSerie[] | undefined, allergen: string): string =>
  getImageUrl(serieOfAllergen(series, allergen)?.allergenFood?.featureImage, '?w=120&h=120')
