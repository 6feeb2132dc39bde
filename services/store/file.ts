/*
 * Keeps the state and the id counters together as one JSON file. What is read is checked against
 * the schema, so the caller gets a valid whole or null.
 */
import { mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { z } from 'zod'
import { State } from '../state/types'

const Saved = z.strictObject({ ids: z.record(z.string(), z.number()), state: State })
export type Saved = z.output<typeof Saved>

/** One file that is always whole: it is written beside itself and then takes its place. */
export const stateFile = (path: string) => ({
  read(): Saved | null {
    let text: string
    try {
      text = readFileSync(path, 'utf8')
    } catch {
      // Any failed read counts as nothing saved, not just a missing file.
      return null
    }
    try {
      return Saved.parse(JSON.parse(text))
    } catch (error) {
      renameSync(path, `${path}.unreadable`)
      console.warn(`The saved state could not be read and was set aside as ${path}.unreadable:`, error)
      return null
    }
  },
  write(saved: Saved) {
    mkdirSync(dirname(path), { recursive: true })
    // Flushed before the rename, so that a crash in between leaves the former file in place.
    writeFileSync(`${path}.new`, JSON.stringify(saved), { flush: true })
    renameSync(`${path}.new`, path)
  },
  remove() {
    rmSync(path, { force: true })
  },
})
