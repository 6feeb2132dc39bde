import {
  type AnswerOf,
  type ArgsOf,
  dropFromOutbox,
  leaveInOutbox,
  markMaybeSent,
  putInOutbox,
  sendFromOutbox,
  type WriteName,
} from '@/common/logging/outbox'

/** One write of a log, kept on the device until the service has it. */
export interface Part {
  /** Names it among the parts of its log. */
  key: string
  /** What is stored with it. */
  ids: readonly string[]
  keep: (form: string) => void
  /** Answers whether it is stored. */
  send: (form: string) => Promise<boolean>
}

interface PartOptions<Name extends WriteName> extends Pick<Part, 'key' | 'ids'> {
  title: string
  /** Called right before it is sent; what it answers, once it is stored. */
  watch?: () => (answer: AnswerOf<Name>) => void
}

export const partOf = <Name extends WriteName>(
  write: Name,
  args: ArgsOf<Name>,
  { key, ids, title, watch }: PartOptions<Name>,
): Part => ({
  key,
  ids,
  keep: (form) => void putInOutbox(write, args, { form, title }),
  async send(form) {
    const onStored = watch?.()
    const answer = await sendFromOutbox(write, args, { form, title })
    if (answer.error) return false
    onStored?.(answer)
    return true
  },
})

/** The forms under which the parts of each log were kept. */
const formsOf = new Map<string, readonly string[]>()

const formOf = (log: string, { key }: Part) => `${log} ${key}`

/** What the parent has taken out of a log since it was refused is not to be offered again. */
export function keepOnly(log: string, parts: readonly Part[] = []): void {
  const forms = parts.map((part) => formOf(log, part))
  for (const form of formsOf.get(log) ?? []) if (!forms.includes(form)) dropFromOutbox(form)
  if (forms.length > 0) formsOf.set(log, forms)
  else formsOf.delete(log)
}

/** For a log that no page leads back to any more. */
export function leaveParts(log: string): void {
  for (const form of formsOf.get(log) ?? []) leaveInOutbox(form)
  formsOf.delete(log)
}

/** Answers whether all are stored. One after another, the first that is refused ends it. */
export async function sendParts(
  log: string,
  parts: readonly Part[],
  { areTogether, onStored }: { areTogether: boolean; onStored: (ids: readonly string[]) => void },
): Promise<boolean> {
  keepOnly(log, parts)
  for (const part of parts) part.keep(formOf(log, part))
  const send = async (part: Part) => {
    const isStored = await part.send(formOf(log, part))
    if (isStored) onStored(part.ids)
    return isStored
  }
  if (areTogether) return (await Promise.all(parts.map(send))).every(Boolean)
  for (const [position, part] of parts.entries()) {
    if (await send(part)) continue
    for (const next of parts.slice(position + 1)) markMaybeSent(formOf(log, next))
    return false
  }
  return true
}
