/*
 * Draws a page's sections with footnote numbers that are links. Each number is written into the
 * HTML as a link with a scheme of its own, and a press on any link comes back to one handler,
 * which tells by that scheme whether to report a footnote or a page link.
 */
import { memo, useCallback } from 'react'
import type { HtmlSection } from '@/model/records'
import { aeroTheme } from '@/ui'
import { FootnotedSections } from './footnotes/FootnotedSections'
import type { NoteStyle } from './footnotes/markers'
import { createHtmlString, type HtmlString } from './html/createHtmlString'
import type { LinkHandler } from './html/HtmlView'
import { pageLook } from './html/looks'

/**
 * Written by `marker` and read back by `onLinkPress`: a target of this scheme followed by 3
 * reports footnote 3.
 */
const NOTE_LINK = 'footnote://'

const linkedNotes: NoteStyle = {
  counted: ['content', 'help'],
  marker: (number) =>
    ` <sup><a href="${NOTE_LINK}${number}" style="color: ${aeroTheme.colors.brandAccentRust}; text-decoration: none!important;">[${number}]</a></sup>`,
}

export const renderHtmlString = createHtmlString(pageLook)

export interface RenderHtmlWithFootnotesProps {
  sections?: readonly HtmlSection[]
  /** Receives the texts of the footnotes, number 1 first. */
  onFootnotes?: (footnotes: string[]) => void
  /** Receives the target of every link that is no footnote. */
  onDeeplinkClick?: (href: string) => void
  onFootnotePress?: (number: number) => void
}

/**
 * One shared array, so that leaving out `sections` doesn't hand the memoized child a new list on
 * each draw.
 */
const none: HtmlSection[] = []

/** Sections of a food's page whose footnotes can be tapped. */
export const RenderHtmlWithFootnotes = memo(function RenderHtmlWithFootnotes(props: RenderHtmlWithFootnotesProps) {
  const { sections = none, onFootnotes, onDeeplinkClick, onFootnotePress } = props
  const onLinkPress: LinkHandler = useCallback(
    (_, href) => {
      if (href.startsWith(NOTE_LINK)) onFootnotePress?.(Number.parseInt(href.slice(NOTE_LINK.length), 10))
      else onDeeplinkClick?.(href)
    },
    [onDeeplinkClick, onFootnotePress],
  )
  // Keeps its identity while the handlers do, or the memoized `FootnotedSections` would draw each
  // time.
  const draw = useCallback((text: HtmlString) => renderHtmlString({ ...text, onLinkPress }), [onLinkPress])
  return (
    <FootnotedSections sections={sections} notes={linkedNotes} look={pageLook} draw={draw} onFootnotes={onFootnotes} />
  )
})
