import type { Maybe } from './records/maybe'

/** The ages that editors write articles for, each with the age in months at which it ends. */
const GROUPS = [
  ['0-3 months', 4],
  ['4-5 months', 6],
  ['6-8 months', 9],
  ['9-12 months', 12],
  ['12+ months', Number.POSITIVE_INFINITY],
] as const

export type TargetAgeGroup = (typeof GROUPS)[number][0]

/** Of 30.44 days: articles don't care how long the calendar's are. */
const MONTH = 2_630_016_000

export function getBabyTargetAgeGroup(dob: Maybe<string>): TargetAgeGroup | undefined {
  const months = dob ? (Date.now() - Date.parse(dob)) / MONTH : Number.NaN
  return GROUPS.find(([, end]) => months < end)?.[0]
}

export const isArticleAppropriateForBaby = (groups: Maybe<readonly string[]>, group?: TargetAgeGroup): boolean =>
  group !== undefined && (groups?.includes(group) ?? false)
