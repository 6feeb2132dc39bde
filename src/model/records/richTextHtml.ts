import { documentToHtmlString, type Options } from '@contentful/rich-text-html-renderer'
import { BLOCKS, type Document, INLINES } from '@contentful/rich-text-types'
import type { Maybe } from './maybe'

/** A rich-text field. */
export type RichText = { json?: Maybe<Document> }

type Renderers = NonNullable<Options['renderNode']>

const textAlone: Renderers[string] = (node, next) => next(node.content)

/** Links to entries lead nowhere in the app; the converter would print their ids. */
const plain: Renderers = {
  [INLINES.ENTRY_HYPERLINK]: textAlone,
  [INLINES.ASSET_HYPERLINK]: textAlone,
  [INLINES.RESOURCE_HYPERLINK]: textAlone,
  [INLINES.EMBEDDED_ENTRY]: () => '',
  [INLINES.EMBEDDED_RESOURCE]: () => '',
}

const marked =
  (tag: string): Renderers[string] =>
  ({ data }) =>
    `[${tag}]${data.target?.sys?.id ?? ''}[/${tag}]`

const notes: Renderers = { ...plain, [INLINES.EMBEDDED_ENTRY]: marked('contentful_note') }

const toHtml =
  (renderNode: Renderers) =>
  (text: Maybe<RichText>): string =>
    text?.json ? documentToHtmlString(text.json, { renderNode }) : ''

export const richTextHtml = toHtml(plain)

/** Footnotes stay as markers, which the footnote pass numbers and looks up. */
export const richTextHtmlWithNotes = toHtml(notes)

/** Footnotes and embedded pictures stay as markers. */
export const richTextHtmlWithEntries = toHtml({ ...notes, [BLOCKS.EMBEDDED_ENTRY]: marked('contentful_entry') })
