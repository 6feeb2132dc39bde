/*
 * Types for rich text and the entries embedded in it. The text is a document, and its links carry
 * the embedded entries, inline or as blocks, each told apart by its __typename. Nearly every field
 * may be absent, so readers need a fallback for each.
 */
import type { Document } from '@contentful/rich-text-types'
import type { Items, Sys } from './collections'
import type { Maybe } from './maybe'

export type PictureFile = {
  url?: Maybe<string>
  title?: Maybe<string>
  width?: Maybe<number>
  height?: Maybe<number>
}

type Kinds = {
  Image: { image?: Maybe<PictureFile>; link?: Maybe<string>; platforms?: Maybe<string[]> }
  ImageRow: { imagesCollection?: Items<{ sys: Sys; image?: Maybe<PictureFile> }>; platforms?: Maybe<string[]> }
  Video: { vimeoUrl?: Maybe<string>; title?: Maybe<string>; platforms?: Maybe<string[]> }
  VideoRow: { videosCollection?: Items<{ sys: Sys; vimeoUrl?: Maybe<string> }>; platforms?: Maybe<string[]> }
  Accordion: { headline?: Maybe<{ json?: Maybe<Document> }>; content?: Maybe<{ json?: Maybe<Document> }> }
  PlatformSpecificEntry: {
    platform?: Maybe<string[]>
    platformSpecificContent?: Maybe<{ json?: Maybe<Document> }>
  }
  Footnote: { name?: Maybe<string>; entry?: Maybe<{ json?: Maybe<Document> }> }
}

/** The entries that rich text embeds, by kind. */
export type EmbeddedEntry<Kind extends keyof Kinds = keyof Kinds> = {
  /**
   * Looking the mapped type up by Kind turns it into a union, so checking __typename narrows an
   * entry to the fields of its kind.
   */
  [K in Kind]: { __typename: K; sys: Sys } & Kinds[K]
}[Kind]

export type EntryLinks = {
  entries?: Maybe<{
    /**
     * The lists themselves can have gaps, so an item has to be checked before its __typename is
     * read.
     */
    inline?: Maybe<readonly Maybe<EmbeddedEntry>[]>
    block?: Maybe<readonly Maybe<EmbeddedEntry>[]>
  }>
}

/** Rich text together with the entries it embeds. */
export type LinkedText = { json?: Maybe<Document>; links?: Maybe<EntryLinks> }
