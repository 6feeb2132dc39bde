import type { HtmlSection } from '@/model/records'
import { plainText } from '../html/withoutMarkers'

const LENGTH = 100

/** The beginning of a warning, for a strip of one line. */
export const excerptOf = (warning: HtmlSection | undefined): string =>
  plainText(warning?.content ?? '').slice(0, LENGTH)
