/** How long the app waits for any service; phones would wait for ever. */
export const PATIENCE_MS = 60_000

/** For a question about an answer that somebody has waited for already. */
export const LATE_PATIENCE_MS = 20_000

/** How everybody who asked hears of a service that couldn't be reached, or didn't answer. */
export const networkError = (message: string) =>
  Object.assign(new Error(message), { name: 'NetworkError', code: 'NetworkError' })

/** Gives up waiting. What was asked for may still be done. */
export async function withTimeout<Answer>(work: Promise<Answer>, patience = PATIENCE_MS): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(networkError('No answer in time')), patience)
  })
  return Promise.race([work, tooLong]).finally(() => clearTimeout(timer))
}
