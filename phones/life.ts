let run = 0

/** The work as long as this run of the app lasts. Once a phone has ended an app, nothing of it goes on. */
export const whileRunning = <Args extends unknown[]>(work: (...args: Args) => void) => {
  const mine = run
  return (...args: Args): void => {
    if (mine === run) work(...args)
  }
}

export const endRun = (): void => {
  run += 1
}
