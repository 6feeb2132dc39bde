import { nanoid } from '@reduxjs/toolkit'
import { persistor, store } from '@/core/store'
import { inTime } from '@/platform'
import { onGivenUp } from '@/ui'
import { type Kept, logKept, logsLetGo } from './slice'
import { type AnswerOf, type ArgsOf, type Write, type WriteName, writes } from './writes'

interface Typed {
  /** Names what is being typed, as for `useSave`, and one write of it: sent again it replaces what was kept. */
  form: string
  /** What a parent calls it: the food, the meal or the first words of a note. */
  title: string
}

/** A device that can't write must not keep the parent waiting. */
const WRITING_MS = 1000

/** What the forms of this run have kept, by account and form. After a restart there is no form to go back to. */
const ofForms = new Map<string, string>()

const ownerOf = () => store.getState().user.id
const nameOf = (form: string) => `${ownerOf()} ${form}`

/** Keeps what is sent later, such as the second of several notes that go one after another. */
export function keep<Name extends WriteName>(write: Name, args: ArgsOf<Name>, { form, title }: Typed): Kept {
  const id = ofForms.get(nameOf(form)) ?? nanoid()
  ofForms.set(nameOf(form), id)
  const kept: Kept = { id, owner: ownerOf(), title, ...({ write, args } as unknown as Write) }
  store.dispatch(logKept(kept))
  return kept
}

/**
 * Sends a log, a note or a correction, and answers as its endpoint does. Until the service has it, it lies on the
 * device: a phone may end the app at any moment.
 */
export async function sendKept<Name extends WriteName>(
  write: Name,
  args: ArgsOf<Name>,
  typed: Typed,
): Promise<AnswerOf<Name>> {
  const name = nameOf(typed.form)
  const { id } = keep(write, args, typed)
  await inTime(persistor.flushSettings(), WRITING_MS).catch(() => {})
  const send = writes[write] as (args: ArgsOf<Name>) => PromiseLike<AnswerOf<Name>>
  const answer = await send(args)
  if (!answer.error) {
    store.dispatch(logsLetGo([id]))
    ofForms.delete(name)
  }
  return answer
}

/** For a parent who gives up for good what they have typed. */
export function dropKept(form: string): void {
  const id = ofForms.get(nameOf(form))
  if (id) store.dispatch(logsLetGo([id]))
  ofForms.delete(nameOf(form))
}

// A sheet bears the name of its form.
onGivenUp(dropKept)
