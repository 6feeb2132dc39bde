import { memo } from 'react'
import { drawingsOf, type RichTextProps, useRichText } from './drawings'
import { pageLook, recipeLook } from './looks'

const pageDrawings = drawingsOf(pageLook)
const recipeDrawings = drawingsOf(recipeLook)

/** Rich text of articles, guides and food pages. */
export const ContentfulRichText = memo(function ContentfulRichText(props: RichTextProps) {
  return useRichText(props, pageDrawings)
})

/** Rich text of recipes in the current experience. */
export const ContentfulRichTextV3 = memo(function ContentfulRichTextV3(props: RichTextProps) {
  return useRichText(props, recipeDrawings)
})
