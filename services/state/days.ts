import type { Day } from './types'

/** `sv` writes days as yyyy-MM-dd. Formatters are costly to make, so each zone keeps its own. */
const formatters = new Map<string, Intl.DateTimeFormat>()

export const dayOf = (moment: Date, timeZone: string): Day => {
  let formatter = formatters.get(timeZone)
  if (!formatter) {
    formatter = new Intl.DateTimeFormat('sv', { timeZone, year: 'numeric', month: '2-digit', day: '2-digit' })
    formatters.set(timeZone, formatter)
  }
  return formatter.format(moment)
}

export const secondsOf = (moment: Date): number => Math.floor(moment.getTime() / 1000)
