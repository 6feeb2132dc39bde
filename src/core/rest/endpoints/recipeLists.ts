import { fields, identity, list, text, wholeAnswer } from '../gaps'

/** A parent's own list of recipes. */
export type RecipeList = { babyId: string; listId: string; listTitle: string; recipeIds: string[] }

const readStored = wholeAnswer(
  fields({
    babyId: fields({ S: text }),
    listId: fields({ S: identity }),
    listTitle: fields({ S: text }),
    recipeIds: fields({ SS: list(identity) }),
  }),
)

export const readRecipeLists = (stored: unknown): RecipeList[] =>
  readStored(stored).map(({ babyId, listId, listTitle, recipeIds, ...rest }) => ({
    ...rest,
    babyId: babyId.S,
    listId: listId.S,
    listTitle: listTitle.S,
    recipeIds: recipeIds.SS,
  }))

/** What a parent changes of a list; all else of it stays as it is by then. */
export type ListChanges = {
  listTitle?: string
  add?: readonly string[]
  /** Where they are added; at the end without it. */
  at?: number
  remove?: readonly string[]
}

export const changedList = (
  { recipeIds, ...list }: Pick<RecipeList, 'listTitle' | 'recipeIds'>,
  { listTitle = list.listTitle, add = [], at = recipeIds.length, remove = [] }: ListChanges,
) => {
  const kept = recipeIds.filter((id) => !remove.includes(id))
  const added = add.filter((id) => !recipeIds.includes(id))
  return { listTitle, recipeIds: [...kept.slice(0, at), ...added, ...kept.slice(at)] }
}
