import { isOwnFood } from '@/model/foods'
import { readNotes } from '@/model/logs'
import { lacksSuspects } from '../suspects'
import type { OutboxLog } from './slice'

/** What a parent has said of one food, meal or day. */
interface LoggedItem {
  calendarKey: string
  note?: string
  reactions?: readonly string[]
  /** The titles of the foods that the parent typed in. */
  ownFoods?: readonly (string | undefined)[]
  /** What the baby may have reacted to; undefined for a meal of which nobody knows the foods yet. */
  foodIds: readonly string[] | undefined
}

type Corrected = { seen: { calendarKey: string; reactions: readonly string[] }; changes: Partial<LoggedItem> }

const ofCorrection = ({ seen, changes }: Corrected) => ({
  calendarKey: changes.calendarKey ?? seen.calendarKey,
  note: changes.note,
  reactions: changes.reactions?.filter((reaction) => !seen.reactions.includes(reaction)),
})

const ofFood = ({
  notes,
  foodId,
  ...log
}: {
  notes?: string
  foodId: string
  calendarKey: string
  reactions?: string[]
}) => {
  const { note, customTitle } = readNotes(notes)
  return { ...log, note, foodIds: [foodId], ownFoods: [customTitle] }
}

export function itemsOf({ write, args }: OutboxLog): readonly LoggedItem[] {
  switch (write) {
    case 'createLog':
      return [ofFood(args)]
    case 'createLogs':
      return args.logs.map(ofFood)
    case 'logCustomizedRecipe':
      return [
        {
          ...args,
          note: args.notes,
          foodIds: lacksSuspects(args) ? undefined : (args.foodReactionsIds ?? []),
          ownFoods: args.customFoodIds?.filter(isOwnFood).map(({ title }) => title),
        },
      ]
    case 'logRecipes':
      return args.recipes.map(({ calendarKey, notes }) => ({ calendarKey, note: notes, foodIds: [] }))
    case 'logNote':
    case 'editNote':
      return [{ calendarKey: args.calendarKey, note: args.notes, foodIds: [] }]
    case 'changeFoodLog':
      return [{ ...ofCorrection(args), foodIds: [args.seen.foodId] }]
    case 'changeMealLog':
      return [{ ...ofCorrection(args), foodIds: args.seen.customFoodIds.map(({ id }) => id) }]
  }
}
