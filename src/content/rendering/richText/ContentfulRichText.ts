import { createContext, createElement, memo, type ReactNode, use } from 'react'
import { drawingsOf, type RichTextProps, useRichText } from './drawings'
import { pageLook, readingLook, recipeLook } from './looks'

const pageDrawings = drawingsOf(pageLook)
const recipeDrawings = drawingsOf(recipeLook)
const readingDrawings = drawingsOf(readingLook)

const Drawings = createContext(pageDrawings)

/** Rich text of articles, guides and food pages. */
export const ContentfulRichText = memo(function ContentfulRichText(props: RichTextProps) {
  return useRichText(props, use(Drawings))
})

/** Sets all rich text inside it, embedded passages too, in the type of pages that are read from top to bottom. */
export const ForReading = ({ children }: { children: ReactNode }) =>
  createElement(Drawings, { value: readingDrawings }, children)

/** Rich text of recipes in the current experience. */
export const ContentfulRichTextV3 = memo(function ContentfulRichTextV3(props: RichTextProps) {
  return useRichText(props, recipeDrawings)
})
