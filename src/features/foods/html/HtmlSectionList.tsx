import { FootnotedSections, type NoteStyle } from '@/content'
import type { HtmlSection } from '@/model/records'
import { foodLook, renderHtmlString } from './renderHtmlString'

const plainNotes: NoteStyle = { counted: ['content'], marker: (number) => `<sup> [${number}]</sup>` }

interface HtmlSectionListProps {
  sections: readonly HtmlSection[]
  /** Receives the texts of the footnotes, number 1 first. */
  onFootnotes?: (footnotes: string[]) => void
}

/** Sections whose footnote numbers are plain text. */
export const HtmlSectionList = (props: HtmlSectionListProps) => (
  <FootnotedSections {...props} notes={plainNotes} look={foodLook} draw={renderHtmlString} />
)
