/*
 * Supplies the drawing of texts for the older page, while `SectionContent` is given the food and
 * calls it. Most texts pass their footnotes up from the list into state, and from there to the
 * list of footnotes below them. Allergens and FAQ show no footnotes and lose their numbers
 * instead.
 */
import { useState } from 'react'
import { removeContentfulNoteTags } from '@/content'
import type { FoodDetails, HtmlSection } from '@/model/records'
import { FoodFootnote } from '../html/FoodFootnote'
import { HtmlSectionList } from '../html/HtmlSectionList'
import { NothingYet } from './NothingYet'
import { type DrawText, SectionContent } from './SectionContent'
import { FoodDetailsTabs } from './tabs'

/**
 * The footnotes are known only once the list has reported them, so they start empty and come with
 * a second render.
 */
function WithFootnotes({ sections }: { sections: readonly HtmlSection[] }) {
  const [footnotes, setFootnotes] = useState<string[]>([])
  return (
    <>
      <HtmlSectionList sections={sections} onFootnotes={setFootnotes} />
      <FoodFootnote footnotes={footnotes} />
    </>
  )
}

/** Without the footnotes their numbers would lead nowhere. */
const withoutNumbers = (section: HtmlSection): HtmlSection => ({
  ...section,
  content: section.content && removeContentfulNoteTags(section.content),
})

/**
 * Stands outside the component, so each render passes on the same function.
 */
const drawText: DrawText = (sections, of) => {
  if (sections.length === 0) return <NothingYet />
  return of === FoodDetailsTabs.Allergens || of === FoodDetailsTabs.FAQ ? (
    <HtmlSectionList sections={sections.map(withoutNumbers)} />
  ) : (
    <WithFootnotes sections={sections} />
  )
}

/** The chosen section on the older page, with the footnotes as a plain list. */
export const FoodDetailsScreenSectionContent = ({ food }: { food: FoodDetails }) => (
  <SectionContent food={food} drawText={drawText} />
)
