/** By proxies: they gave up on a service that may well have gone on. */
const GATEWAY = [502, 504]
const WITHOUT_ANSWER = ['FETCH_ERROR', 'TIMEOUT_ERROR', 'PARSING_ERROR', ...GATEWAY]

/** No refusal: the answer was lost on its way, and the service may have done what it was asked. */
export const isLost = (error: unknown): boolean =>
  (WITHOUT_ANSWER as unknown[]).includes((error as { status?: unknown } | undefined)?.status)

/**
 * The service said no. When it breaks down, nobody knows what it has done before that, nor what another tab of the
 * browser has sent since.
 */
export const isRefusal = (error: unknown): boolean => {
  const status = (error as { status?: unknown } | undefined)?.status
  return typeof status === 'number' && status >= 400 && status < 500
}

interface Write<Answer> {
  /** The same for every try of one write, and for no other. */
  name: string
  send: () => Promise<Answer>
  /** Looks what the service has by now: the answer that was lost, or nothing where the write never arrived. */
  find: () => Promise<Answer | undefined>
}

/** Writes that were sent and of which nobody knows yet whether they arrived. */
const open = new Set<string>()

/**
 * For what would happen twice when sent twice, or would be called failed although it was done. A lost answer is looked
 * up; where that fails too, or the service broke down, the next try looks first and sends only what isn't there.
 */
export async function sendOnce<Answer>({ name, send, find }: Write<Answer>): Promise<Answer> {
  const close = (answer: Answer) => {
    open.delete(name)
    return answer
  }
  if (open.has(name)) {
    const found = await find()
    if (found !== undefined) return close(found)
  }
  try {
    return close(await send())
  } catch (error) {
    if (isRefusal(error)) open.delete(name)
    else open.add(name)
    if (!isLost(error)) throw error
    // What can't be looked up now is looked up by the next try.
    const found = await find().catch(() => undefined)
    if (found === undefined) throw error
    return close(found)
  }
}
