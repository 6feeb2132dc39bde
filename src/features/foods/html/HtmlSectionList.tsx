/*
 * Draws HTML sections through FootnotedSections, to which it hands a note style, the food look and
 * a draw function of its own.
 */
import { handleDeeplinkClick } from '@/common/followLink'
import { FootnotedSections, type NoteStyle } from '@/content'
import type { HtmlSection } from '@/model/records'
import { foodLook, renderHtmlString } from './renderHtmlString'

/**
 * Number 2 becomes a raised [2] with a space inside, and no link around it.
 */
const plainNotes: NoteStyle = { counted: ['content'], marker: (number) => `<sup> [${number}]</sup>` }

const onLinkPress = (_: unknown, href: string) => handleDeeplinkClick(href)
/**
 * onLinkPress comes after the spread, so it replaces a handler that the text brings along.
 */
const draw = (text: Parameters<typeof renderHtmlString>[0]) => renderHtmlString({ ...text, onLinkPress })

interface HtmlSectionListProps {
  sections: readonly HtmlSection[]
  /** Receives the texts of the footnotes, number 1 first. */
  onFootnotes?: (footnotes: string[]) => void
}

/** Sections whose footnote numbers are plain text. */
export const HtmlSectionList = (props: HtmlSectionListProps) => (
  <FootnotedSections {...props} notes={plainNotes} look={foodLook} draw={draw} />
)
