import { current, type Draft, isDraft, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit'
import type { apiSlice } from './apiSlice'

type State = { api: ReturnType<typeof apiSlice.reducer> }

/** What `onQueryStarted` of a write is given. */
export type Write = {
  dispatch: ThunkDispatch<State, unknown, UnknownAction>
  queryFulfilled: Promise<unknown>
}

/** Takes a change back out of the answer as it stands by then, so it finds its entries by id and never by position. */
export type Undo<Data> = (data: Data) => void

/** Changes a cached answer and gives the undo, or nothing when it left the answer alone. */
export type Change<Data> = (data: Data) => Undo<Data> | undefined

/** Shows a write in a cached answer before the service has replied, and undoes it when the service refuses. */
export async function showAtOnce<Data>(
  saved: Promise<unknown>,
  patch: (recipe: (data: Data) => void) => unknown,
  change: Change<Data>,
): Promise<void> {
  let undo: Undo<Data> | undefined
  patch((data) => {
    undo = change(data)
  })
  try {
    await saved
  } catch {
    // The refusal itself reaches the caller of the write.
    if (undo) patch(undo)
  }
}

/** Entries of a cached answer can be touched only while it is being changed; what an undo needs is copied. */
const copyOf = <Item>(item: Item): Item => (isDraft(item) ? (current(item as Draft<Item>) as Item) : item)

/** Takes out every entry that matches; undone, the first of them returns to about its old place. */
export function takeOut<Item>(items: Item[], matches: (item: Item) => boolean): Undo<Item[]> | undefined {
  const index = items.findIndex(matches)
  const found = items[index]
  if (found === undefined) return undefined
  const taken = copyOf(found)
  items.splice(0, items.length, ...items.filter((item) => !matches(item)))
  return (now) => {
    if (!now.some(matches)) now.splice(index, 0, taken)
  }
}

/** Appends an entry unless it is there already. */
export function putIn<Item>(items: Item[], item: Item, matches: (item: Item) => boolean): Undo<Item[]> | undefined {
  if (items.some(matches)) return undefined
  items.push(item)
  return (now) => {
    takeOut(now, matches)
  }
}
