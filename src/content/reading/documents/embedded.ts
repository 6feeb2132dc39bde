/*
 * Holds the requests for footnotes and images by their ids. The answer needn't follow the order of
 * the ids, and an unknown id is missing from it, so entries have to be matched by sys.id.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { FootnoteEntry, ImageEntry } from '../answers'
import { CAPTIONED_IMAGE } from './selections'
import type { ByIds } from './variables'

export const QUERY_FOOTNOTES_BY_IDS: TypedDocumentNode<{ footnoteCollection?: Items<FootnoteEntry> }, ByIds> = gql`
  query Footnotes($ids: [String!]!) {
    footnoteCollection(where: { sys: { id_in: $ids } }) { items { sys { id } name entry { json } } }
  }
`

export const QUERY_IMAGE_BY_IDS: TypedDocumentNode<{ imageCollection?: Items<ImageEntry> }, ByIds> = gql`
  query Images($ids: [String!]!) {
    imageCollection(where: { sys: { id_in: $ids } }) { items { sys { id } ${CAPTIONED_IMAGE} } }
  }
`
