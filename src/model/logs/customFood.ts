/** Begins the notes of a food that a parent typed in: its title follows, then "#" and the parent's own note. */
const MARK = 'CUSTOM_FOOD#'

export type LogNotes = {
  /** The title that a parent typed in, for a food that the database doesn't hold. */
  customTitle?: string
  note: string
}

/** The form in which a log stores what was typed. A "#" in a title would end it there, so it goes. */
export const writeNotes = ({ customTitle, note }: LogNotes): string =>
  customTitle === undefined ? note : `${MARK}${customTitle.replaceAll('#', '').trim()}#${note}`

export function readNotes(stored: string | undefined): LogNotes {
  if (!stored?.startsWith(MARK)) return { note: stored ?? '' }
  const text = stored.slice(MARK.length)
  const end = text.indexOf('#')
  return end < 0 ? { customTitle: text, note: '' } : { customTitle: text.slice(0, end), note: text.slice(end + 1) }
}
