import { nanoid } from '@reduxjs/toolkit'
import { isRefusal } from '@/core/rest'
import { persistor, store } from '@/core/store'
import { onGivenUp } from '@/ui'
import { inThisRun, selectUnstored } from './forms'
import { isSame, lookAgain, takeBack } from './lookUp'
import { markStored } from './markStored'
import { logPut, logsRemoved, logUnanswered, type OutboxLog } from './slice'
import { type AnswerOf, type ArgsOf, type Write, type WriteName, writes } from './writes'

interface Typed extends Pick<OutboxLog, 'allergens'> {
  /** Names one write of one form, as for `useSave`: sent again it takes the place of what was kept. */
  form: string
  /** What a parent calls it: the food, the meal or the first words of a note. */
  title: string
}

const keptOf = (form: string) => selectUnstored(store.getState()).find((kept) => kept.form === inThisRun(form))

/** For what `sendFromOutbox` sends later, such as the second of several notes that go one after another. */
export function putInOutbox<Name extends WriteName>(
  write: Name,
  args: ArgsOf<Name>,
  { form, title, allergens }: Typed,
): OutboxLog {
  const before = keptOf(form)
  const kept: OutboxLog = {
    id: before?.id ?? nanoid(),
    owner: store.getState().user.id,
    title,
    allergens,
    form: inThisRun(form),
    unanswered: before?.unanswered,
    ...({ write, args } as unknown as Write),
  }
  store.dispatch(logPut(kept))
  return kept
}

/** Logs that wait for another one to be sent first. Another tab of the browser calls them unsaved, and may send them. */
const waiting = new Set<string>()

/** For what waits behind a write that was refused. */
export function markMaybeSent(form: string): void {
  const kept = keptOf(form)
  if (!kept) return
  waiting.add(kept.id)
  if (!kept.unanswered) store.dispatch(logUnanswered(kept.id))
}

/**
 * Sends a log, a note or a correction, and answers as its endpoint does. Until the service has it, it lies on the
 * device: a phone may end the app at any moment.
 */
export async function sendFromOutbox<Name extends WriteName>(
  write: Name,
  args: ArgsOf<Name>,
  typed: Typed,
): Promise<AnswerOf<Name>> {
  const kept = putInOutbox(write, args, typed)
  const { id, unanswered } = kept
  await persistor.written()
  try {
    if (unanswered && !isSame(unanswered.args, args)) await takeBack(unanswered)
    if (waiting.has(id) && (await lookAgain(kept)) === 'stored') return {} as AnswerOf<Name>
    waiting.delete(id)
  } catch (error) {
    return { error } as AnswerOf<Name>
  }
  const send = writes[write] as (args: ArgsOf<Name>) => PromiseLike<AnswerOf<Name>>
  const answer = await send(args)
  if (!answer.error) markStored(kept)
  else if (!isRefusal(answer.error)) store.dispatch(logUnanswered(id))
  return answer
}

/** For a parent who gives up for good what they have typed. */
export function dropFromOutbox(form: string): void {
  const kept = keptOf(form)
  if (kept) store.dispatch(logsRemoved([kept.id]))
}

/** For a page or sheet that is left although what was typed there isn't stored: the parent finds it among the unsaved. */
export function leaveInOutbox(form: string): void {
  const kept = keptOf(form)
  if (kept) store.dispatch(logPut({ ...kept, form: undefined }))
}

// A sheet bears the name of its form.
onGivenUp(leaveInOutbox)
