import type { MixedStyleDeclaration } from '@native-html/render'

type Style = Readonly<MixedStyleDeclaration>
export type TagStyles = Readonly<Record<string, Style>>

/** How one kind of page draws its HTML. Looks are constants: texts of the same look share their preparation. */
export type HtmlLook = {
  heading: Style
  footnote?: Style
  body: Style
  tags: TagStyles
  /** Recipes have lists, paragraphs and separators of their own. */
  isRecipe?: boolean
}

export const types = { HEADING: 'heading', FOOTNOTE: 'footnote' } as const
export type TextType = (typeof types)[keyof typeof types]
