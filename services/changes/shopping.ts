import type { Recipe } from '../catalogue'
import { unitIn } from '../catalogue/recipes/units'
import type { Baby, Occasion, ShoppingLine } from '../state/types'

export const VARIOUS = 'various'

/** "1 1/2", "1/2" and "1.5" are what parents type. */
export const numberOf = (amount: ShoppingLine['amount']): number => {
  const [, whole = '0', over, under = '1'] =
    /^(?:(\d+(?:[.,]\d+)?)(?!\/))?\s*(?:(\d+)\/(\d+))?$/.exec(`${amount}`.trim()) ?? []
  return Number(whole.replace(',', '.')) + Number(over ?? 0) / (Number(under) || 1)
}

const rounded = (amount: number) => Math.round(amount * 100) / 100

/** One line for each ingredient; what other meals need already is added to their line. Returns the new lines. */
export const shopForMeal = (baby: Baby, { newId }: Occasion, recipe: Recipe, skillId: string): ShoppingLine[] => {
  const added: ShoppingLine[] = []
  for (const { foodId, title, amount, unit, lineUnit } of recipe.ingredients) {
    const shared = baby.shopping.find(
      (line) =>
        line.recipeId !== undefined &&
        unitIn('en', line.unit, 1) === unit.en &&
        (foodId ? line.foodId === foodId : line.title === title.en),
    )
    if (shared) {
      const sum = rounded(numberOf(shared.amount) + numberOf(amount))
      shared.amount = sum
      shared.lineUnit = `${sum} ${unitIn('en', unit.en, sum)}`
      if (shared.recipeId !== recipe.id) shared.recipeId = VARIOUS
      continue
    }
    added.push({
      id: newId('line'),
      ...(foodId ? { foodId } : { title: title.en }),
      recipeId: recipe.id,
      amount,
      unit: unit.en,
      lineUnit: lineUnit.en,
      skillId,
    })
    baby.shopping.push(...added.slice(-1))
  }
  return added
}

/** A food of the database or an own item: always a line of its own. */
export const shopFor = (
  baby: Baby,
  { newId }: Occasion,
  item: { foodId?: string; title?: string; quantity: string; unit: string; skillId: string },
): ShoppingLine => {
  const { quantity, ...rest } = item
  const line = { id: newId('line'), ...rest, amount: quantity, lineUnit: `${quantity} ${item.unit}`.trim() }
  baby.shopping.push(line)
  return line
}
