import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

const POSITIONS = [1, 2, 3, 4, 5]

/**
 * The account's first babies as the vendors know them: `baby_1` with the birth date, `baby_1_name`, and so on; null
 * marks a place without a baby. None while the first baby still lacks its name or birth date.
 */
export function babyAttributes(
  babies: readonly { name: string; dob: string }[],
): Record<string, string | null> | undefined {
  if (!babies[0]?.name || !babies[0].dob) return undefined
  const born = babies.filter(({ dob }) => isValid(parseISO(dob)))
  return Object.fromEntries(
    POSITIONS.flatMap((position) => {
      const baby = born[position - 1]
      return [
        [`baby_${position}`, baby?.dob ?? null],
        [`baby_${position}_name`, baby?.name || null],
      ]
    }),
  )
}
