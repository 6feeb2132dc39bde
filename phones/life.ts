let run = 0
let isEnded = false

/** Promises of an ended run still come to their end, until the next begins. */
export const isRunning = () => !isEnded

/** The work as long as this run of the app lasts. Once a phone has ended an app, nothing of it goes on. */
export const whileRunning = <Args extends unknown[]>(work: (...args: Args) => void) => {
  const mine = run
  return (...args: Args): void => {
    if (mine === run && !isEnded) work(...args)
  }
}

export const endRun = (): void => {
  isEnded = true
}

export const beginRun = (): void => {
  run += 1
  isEnded = false
}
