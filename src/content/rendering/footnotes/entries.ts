import { itemsOf } from '@/model/records/collections'
import { richTextHtml } from '@/model/records/richTextHtml'
import { contentClient } from '../../reading/client'

const escapeAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;')

/** The HTML of an embedded picture; empty when the content store doesn't hold it. */
export async function apiGetEmbeddedImagesByIdAWS(id: string): Promise<string> {
  const answer = await contentClient.query((documents) => documents.QUERY_IMAGE_BY_IDS, { ids: [id] })
  const [picture] = itemsOf(answer?.imageCollection)
  if (!picture?.image?.url) return ''
  const source = escapeAttribute(`${picture.image.url}?w=480&h=320&fm=webp`)
  const description = escapeAttribute(picture.altText ?? picture.title ?? '')
  return `<div style="margin-bottom: 4px;"><img src="${source}" alt="${description}" style="width: 100%; height: auto;"/></div>`
}

/**
 * The texts of footnotes, one for each id in the order of the ids, whatever the order in which the store answers.
 * A note that it doesn't hold has an empty text, so that the numbers of the others stay right.
 */
export async function apiGetFootnotesByIdAWS(ids: readonly string[]): Promise<string[]> {
  if (ids.length === 0) return []
  const answer = await contentClient.query((documents) => documents.QUERY_FOOTNOTES_BY_IDS, { ids })
  const texts = new Map(
    itemsOf(answer?.footnoteCollection).map(({ sys, entry }) => [sys.id, richTextHtml(entry).replace(/<\/?p>/g, '')]),
  )
  return ids.map((id) => texts.get(id) ?? '')
}
