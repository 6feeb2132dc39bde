/** Begins the notes of a food that a parent typed in: its title follows, then "#" and the parent's own note. */
const MARK = 'CUSTOM_FOOD#'

export type LogNotes = {
  /** The title that a parent typed in, for a food that the database doesn't hold. */
  customTitle?: string
  note: string
}

/** Looks the same and ends nothing. */
const WIDE_SIGN = '＃'

/**
 * A "#" would end the title there, so it goes, unless it is all there is. One that was stored before stays as it is, or it
 * became another food.
 */
const titleToStore = (title: string): string =>
  title.includes('#') ? title.replaceAll('#', '').trim() || WIDE_SIGN : title

/** The form in which a log stores what was typed. */
export const writeNotes = ({ customTitle, note }: LogNotes): string =>
  customTitle === undefined ? note : `${MARK}${titleToStore(customTitle)}#${note}`

export function readNotes(stored: string | undefined): LogNotes {
  if (!stored?.startsWith(MARK)) return { note: stored ?? '' }
  const [title = '', ...note] = stored.slice(MARK.length).split('#')
  // Without a title it is what was logged under the food that stands for all of these.
  return { customTitle: title.trim() ? title : undefined, note: note.join('#') }
}
