import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { captureException } from '@/core/reports'
import type { HtmlSection } from '@/model/records'
import { apiGetEmbeddedImagesByIdAWS, apiGetFootnotesByIdAWS } from './entries'
import { type NoteStyle, numberNotes, placePictures, withoutPictures } from './markers'

const nothing = (error: unknown) => {
  captureException(error)
  return undefined
}

/** A picture that can't be fetched is left out: the text around it matters more. */
const pictureHtml = async (id: string) => (await apiGetEmbeddedImagesByIdAWS(id).catch(nothing)) ?? ''

export async function insertImagesToHTMLContentContentful(section: HtmlSection): Promise<HtmlSection> {
  return section.content ? { ...section, content: await placePictures(section.content, pictureHtml) } : section
}

const footnotesOf = async (noteIds: string[]) => (await apiGetFootnotesByIdAWS(noteIds).catch(nothing)) ?? []

/**
 * Sections with their footnotes numbered. The text shows at once; pictures and the texts of the footnotes follow, unless
 * the sections were replaced meanwhile.
 */
export function useFootnotedSections(
  sections: readonly HtmlSection[],
  style: NoteStyle,
  onFootnotes?: (footnotes: string[]) => void,
): HtmlSection[] {
  const content = JSON.stringify(sections)
  const numbered = useMemo(() => numberNotes(JSON.parse(content), style), [content, style])
  const [pictured, setPictured] = useState<{ from: typeof numbered; sections: HtmlSection[] }>()
  const report = useEffectEvent((footnotes: string[]) => onFootnotes?.(footnotes))

  useEffect(() => {
    if (numbered.sections.length === 0) return
    let isCurrent = true
    Promise.all(numbered.sections.map(insertImagesToHTMLContentContentful)).then((withPictures) => {
      if (isCurrent) setPictured({ from: numbered, sections: withPictures })
    })
    footnotesOf(numbered.noteIds).then((footnotes) => {
      if (isCurrent) report(footnotes)
    })
    return () => {
      isCurrent = false
    }
  }, [numbered])

  return useMemo(
    () =>
      pictured?.from === numbered
        ? pictured.sections
        : numbered.sections.map(({ content: html, ...section }) => ({
            ...section,
            content: html && withoutPictures(html),
          })),
    [pictured, numbered],
  )
}
