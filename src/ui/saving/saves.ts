import { captureException } from '@/core/reports'
import { translate } from '@/i18n'
import { watched } from '@/platform/watched'
import { CustomToast } from '../toasts'

/** Saves that run or were refused, by the name of what they save. They outlive the page or sheet that began them. */
const saves = watched<ReadonlyMap<string, 'running' | 'refused'>>(new Map())

export const onSaves = saves.subscribe
export const stateOf = (name: string) => saves.get().get(name)

/** Why something can never be saved, by its name. */
const reasons = new Map<string, string>()
export const reasonOf = (name: string) => reasons.get(name)

function setState(name: string, state?: 'running' | 'refused') {
  // The next try makes the message of a refusal untrue.
  CustomToast.hide(name)
  if (state !== 'refused') reasons.delete(name)
  const next = new Map(saves.get())
  if (state) next.set(name, state)
  else next.delete(name)
  saves.set(next)
}

/** The parent has heard of the refusal. */
export const forgetRefusal = (name: string) => {
  if (stateOf(name) === 'refused') setState(name)
}

/** With the session: nobody is told any more what became of them. */
export function forgetSaves(): void {
  for (const name of [...saves.get().keys()]) setState(name)
}

/** Whether it is stored, or the words for why it never can be. */
export type Outcome = boolean | string

interface Save {
  /** The same for one thing to save, and for no other. */
  name: string
  send: () => Promise<Outcome>
  /** What a parent reads when it isn't. */
  refusal: string
  isInSight: () => boolean
  /** Leads back to what was typed. */
  comeBack?: () => void
}

/** Answers whether it is stored. While it runs, the same can't be sent again. */
export async function startSave({ name, send, refusal, isInSight, comeBack }: Save): Promise<boolean> {
  if (stateOf(name) === 'running') return false
  setState(name, 'running')
  const outcome = await send().catch((error: unknown) => {
    captureException(error)
    return false
  })
  const isStored = outcome === true
  if (stateOf(name) !== 'running') return isStored
  const reason = typeof outcome === 'string' ? outcome : undefined
  if (reason) reasons.set(name, reason)
  const isHeardElsewhere = !isStored && !isInSight()
  setState(name, isStored || (isHeardElsewhere && !comeBack) ? undefined : 'refused')
  if (isHeardElsewhere && comeBack) leadBack({ name, refusal, comeBack })
  else if (isHeardElsewhere) {
    CustomToast.show({ type: 'error', about: name, message: reason ?? refusal, visibilityTime: SEEN_MS })
  }
  return isStored
}

/** The phone may lie on the table, and there is no other way back to what was typed. */
export function leadBack({ name, refusal, comeBack }: Pick<Save, 'name' | 'refusal'> & { comeBack: () => void }): void {
  const reason = reasonOf(name)
  CustomToast.show({
    type: 'error',
    about: name,
    ...(reason ? { message: reason } : { title: refusal, message: translate('common.nothingIsLost') }),
    action: { text: translate('common.backToUnsaved'), onPress: comeBack },
    visibilityTime: Number.POSITIVE_INFINITY,
  })
}

/** For a parent who is doing something else by then. */
const SEEN_MS = 12_000
