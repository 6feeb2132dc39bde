/** Some browsers let no page store anything: what is asked for isn't there then, and what is given is forgotten. */
export async function orNothing<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await work()
  } catch {
    return undefined
  }
}
