import { useState } from 'react'

/** Runs the writes of a sheet, and remembers a failure until the next try or the next opening. */
export function useWrite() {
  const [running, setRunning] = useState<string>()
  const [hasFailed, setHasFailed] = useState(false)
  return {
    /** The name of the write under way. */
    running,
    hasFailed,
    forget: () => setHasFailed(false),
    /** Answers whether it is saved. */
    async run(name: string, write: () => Promise<boolean>): Promise<boolean> {
      setRunning(name)
      setHasFailed(false)
      const isSaved = await write()
      setRunning(undefined)
      setHasFailed(!isSaved)
      return isSaved
    },
  }
}
