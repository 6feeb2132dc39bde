import { createAction, current, type Draft, isDraft, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit'
import type { apiSlice } from '../apiSlice'

type State = { api: ReturnType<typeof apiSlice.reducer> }

/** What `onQueryStarted` of a write is given. */
export type Write = { dispatch: ThunkDispatch<State, unknown, UnknownAction>; requestId: string }

/** Takes a change back out of the answer as it stands by then, so it finds its entries by id and never by position. */
export type Undo<Data> = (data: Data) => void

/** Changes a cached answer and gives the undo, or nothing when it left the answer alone: it may hold the change already. */
export type Change<Data> = (data: Data) => Undo<Data> | undefined

/** A query endpoint whose answers are about one baby. */
type Cached<Data> = { name: string; Types: { ResultType: Data | null } }

/** What a write changes in the answers of an endpoint about a baby. */
export type WrittenChange = {
  /** The write's request. */
  write: string
  endpointName: string
  babyId: string
  /** It shows only once the service has done it, and is told what that answered. */
  waits: boolean
  change: (data: never, written: never) => Undo<never> | undefined
}

/** For `keepingChanges`, which sees to everything else. */
export const writing = createAction<WrittenChange>('rest/writing')

/** Shows a write in cached answers before the service has replied, and undoes it when the service refuses. */
export function showAtOnce<Data>(write: Write, { name }: Cached<Data>, babyId: string, change: Change<Data>): void {
  write.dispatch(writing({ write: write.requestId, endpointName: name, babyId, waits: false, change }))
}

/** Shows a write in cached answers as soon as the service has done it, before they have come anew. */
export function showOnceSaved<Data, Written>(
  { dispatch, requestId }: Write,
  { name }: Cached<Data>,
  babyId: string,
  show: (data: Data, written: Written) => void,
): void {
  const change = (data: Data, written: Written) => void show(data, written)
  dispatch(writing({ write: requestId, endpointName: name, babyId, waits: true, change }))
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

/** The same change in an answer that holds its entries under a name. */
export const inside =
  <Name extends string, Items>(name: Name, change: Change<Items>): Change<{ [Key in Name]?: Items }> =>
  ({ [name]: items }) => {
    const undo = items && change(items)
    return undo && (({ [name]: now }) => now && undo(now))
  }
