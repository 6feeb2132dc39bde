import type { HtmlSection } from '@/model/records'

/** How a list of sections shows its footnote numbers. */
export type NoteStyle = {
  /** The HTML that stands in the place of a note. */
  marker: (number: number) => string
  /** The texts whose notes are counted, in this order. */
  counted: readonly ('content' | 'help')[]
}

const NOTE = /\[contentful_note\](.*?)\[\/contentful_note\]/g
const PICTURE = /\[contentful_entry\](.*?)\[\/contentful_entry\]/

/** For texts that are shown without their footnotes. */
export const removeContentfulNoteTags = (html: string): string => html.replace(NOTE, '')

/** For texts that are shown without their pictures, or until those have come. */
export const withoutPictures = (html: string): string => html.replace(new RegExp(PICTURE, 'g'), ' ')

/** Numbers the notes of all sections in one row; `noteIds` holds the id of number 1 first. */
export function numberNotes(sections: readonly HtmlSection[], { marker, counted }: NoteStyle) {
  const noteIds: string[] = []
  const number = (html: string) => html.replace(NOTE, (_, id: string) => marker(noteIds.push(id)))
  const numbered = sections.map((section) => {
    const copy = { ...section }
    for (const field of counted) if (copy[field]) copy[field] = number(copy[field])
    return copy
  })
  return { sections: numbered, noteIds }
}

/** Puts each embedded picture in its place, one after the other. */
export async function placePictures(html: string, pictureHtml: (id: string) => Promise<string>): Promise<string> {
  // Splitting by a pattern with a group leaves the ids at the odd places.
  const [first = '', ...rest] = html.split(PICTURE)
  let placed = first
  for (let index = 0; index < rest.length; index += 2) {
    placed += ` ${await pictureHtml(rest[index] ?? '')}${rest[index + 1]}`
  }
  return placed
}
