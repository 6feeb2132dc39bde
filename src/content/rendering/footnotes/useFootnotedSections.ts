/*
 * Turns sections with note and picture tags into sections ready to draw. Numbering happens while
 * rendering; an effect then starts two independent runs, one for pictures and one for footnote
 * texts. The `numbered` object identifies a run: pictures are used only while they stem from the
 * current one.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { untilAnswered } from '@/core/rest'
import type { HtmlSection } from '@/model/records'
import { apiGetEmbeddedImagesByIdAWS, apiGetFootnotesByIdAWS } from './entries'
import { type NoteStyle, numberNotes, placePictures, withoutPictures } from './markers'

export async function insertImagesToHTMLContentContentful(
  section: HtmlSection,
  pictureHtml = apiGetEmbeddedImagesByIdAWS,
): Promise<HtmlSection> {
  return section.content ? { ...section, content: await placePictures(section.content, pictureHtml) } : section
}

/** The text around a picture matters more: one that can't be fetched is left out, until another attempt brings it. */
async function showPictures(sections: HtmlSection[], show: (sections: HtmlSection[]) => void): Promise<void> {
  const lost: unknown[] = []
  // Never rejects, so a lost picture leaves an empty place and the ones after it are still
  // fetched.
  const pictureHtml = (id: string) =>
    apiGetEmbeddedImagesByIdAWS(id).catch((reason) => {
      lost.push(reason)
      return ''
    })
  // Sections are filled side by side, the pictures within one section in turn.
  show(await Promise.all(sections.map((section) => insertImagesToHTMLContentContentful(section, pictureHtml))))
  // Thrown after showing, so the attempt counts as failed while its text is already up.
  if (lost.length > 0) throw lost[0]
}

/**
 * Sections with their footnotes numbered. The text shows at once; pictures and the texts of the footnotes follow, unless
 * the sections were replaced meanwhile.
 */
export function useFootnotedSections(
  sections: readonly HtmlSection[],
  style: NoteStyle,
  onFootnotes?: (footnotes: string[]) => void,
): HtmlSection[] {
  // Compared as a string, an equal list in a new array starts nothing anew. `style` is compared by
  // identity, so one built during rendering would restart the requests.
  const content = JSON.stringify(sections)
  const numbered = useMemo(() => numberNotes(JSON.parse(content), style), [content, style])
  const [pictured, setPictured] = useState<{ from: typeof numbered; sections: HtmlSection[] }>()
  // Calls the latest `onFootnotes` without making it a reason to run the effect again.
  const report = useEffectEvent((footnotes: string[]) => onFootnotes?.(footnotes))

  useEffect(() => {
    // With no sections, `onFootnotes` isn't called at all.
    if (numbered.sections.length === 0) return
    let isCurrent = true
    const show = (withPictures: HtmlSection[]) => {
      if (isCurrent) setPictured({ from: numbered, sections: withPictures })
    }
    const stopPictures = untilAnswered(() => showPictures(numbered.sections, show))
    const stopNotes = untilAnswered(
      () => apiGetFootnotesByIdAWS(numbered.noteIds),
      (footnotes) => report(footnotes),
      () => report([]),
    )
    return () => {
      isCurrent = false
      stopPictures()
      stopNotes()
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
