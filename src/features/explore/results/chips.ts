import { capitalizeFirstLetter } from '@/model/texts'

/** A filter in force, and those that are left without it. */
export type Chip<Filters> = { label: string; left: Partial<Filters> }

const LABELS: Record<string, (value: string) => string> = {
  ex_allergens: (allergen) => `Excluding: ${capitalizeFirstLetter(allergen)}`,
  tried: (tried) => (tried === 'true' ? 'Tried' : 'Not Tried'),
  ironRich: () => 'Iron Rich',
  poopFriendly: () => 'Poop Friendly',
}

/** One chip for each choice, in the order of `keys`. What isn't among them, such as the sort, stays in force. */
export function chipsOf<Filters extends object>(
  filters: Partial<Filters>,
  keys: readonly (keyof Filters & string)[],
): Chip<Filters>[] {
  return keys.flatMap((key) => {
    const value: unknown = filters[key]
    const chosen: unknown[] = Array.isArray(value) ? value : value && value !== 'all' ? [value] : []
    return chosen.map((entry) => {
      const { [key]: _, ...others } = filters
      const rest = chosen.filter((other) => other !== entry)
      const left = (rest.length > 0 ? { ...others, [key]: rest } : others) as Partial<Filters>
      return { label: (LABELS[key] ?? capitalizeFirstLetter)(String(entry)), left }
    })
  })
}
