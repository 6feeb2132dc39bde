import type { FoodDetails, HtmlSection } from '@/model/records'
import { plainText } from '../html/withoutMarkers'

const LENGTH = 100

/** The beginning of a warning, for a strip of one line. */
export const excerptOf = (warning: HtmlSection | undefined): string =>
  plainText(warning?.content ?? '').slice(0, LENGTH)

/** All that a food's page warns of, as one text. */
export function warningOf(page: Pick<FoodDetails, 'foodWarning'> | undefined): HtmlSection | undefined {
  const warnings = page?.foodWarning.filter((warning) => excerptOf(warning)) ?? []
  return warnings[0] && { ...warnings[0], content: warnings.map(({ content }) => content).join('') }
}
