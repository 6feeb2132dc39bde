import { useEffect, useEffectEvent, useState } from 'react'
import { captureException } from '@/core/reports'
import type { HtmlSection } from '../../records'
import { apiGetEmbeddedImagesByIdAWS, apiGetFootnotesByIdAWS } from './entries'
import { type NoteStyle, numberNotes, placePictures } from './markers'

const nothing = (error: unknown) => {
  captureException(error)
  return undefined
}

/** A picture that can't be fetched is left out: the text around it matters more. */
const pictureHtml = async (id: string) => (await apiGetEmbeddedImagesByIdAWS(id).catch(nothing)) ?? ''

export async function insertImagesToHTMLContentContentful(section: HtmlSection): Promise<HtmlSection> {
  return section.content ? { ...section, content: await placePictures(section.content, pictureHtml) } : section
}

async function prepare(sections: readonly HtmlSection[], style: NoteStyle) {
  const { sections: numbered, noteIds } = numberNotes(sections, style)
  const pictured = await Promise.all(numbered.map(insertImagesToHTMLContentContentful))
  const footnotes = (await apiGetFootnotesByIdAWS(noteIds).catch(nothing)) ?? []
  return { sections: pictured, footnotes }
}

/**
 * Sections with their footnotes numbered and their pictures in place; undefined until the first are ready. Sections that
 * were replaced meanwhile report nothing any more.
 */
export function useFootnotedSections(
  sections: readonly HtmlSection[],
  style: NoteStyle,
  onFootnotes?: (footnotes: string[]) => void,
): HtmlSection[] | undefined {
  const [prepared, setPrepared] = useState<HtmlSection[]>()
  const report = useEffectEvent((footnotes: string[]) => onFootnotes?.(footnotes))
  const content = JSON.stringify(sections)

  useEffect(() => {
    const current: HtmlSection[] = JSON.parse(content)
    if (current.length === 0) return
    let isCurrent = true
    prepare(current, style).then(({ sections: shown, footnotes }) => {
      if (!isCurrent) return
      setPrepared(shown)
      report(footnotes)
    })
    return () => {
      isCurrent = false
    }
  }, [content, style])

  return prepared
}
