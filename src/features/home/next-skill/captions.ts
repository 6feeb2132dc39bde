import type { Document } from '@contentful/rich-text-types'
import type { SkillVideo } from '@/core/rest'
import { interpolateBabyName } from '@/model/texts'

type Part = { value?: unknown; content?: readonly Part[] }

/** A copy with the baby's name in place: what the services told stays as it is. */
const withName = <Kind extends Part>(part: Kind, name: string): Kind => ({
  ...part,
  ...(typeof part.value === 'string' && { value: interpolateBabyName(part.value, name) }),
  ...(part.content && { content: part.content.map((inner) => withName(inner, name)) }),
})

/** What a video says below it, as a document that may stand alone or in a record; most videos have plain words only. */
export function captionOf({ captionRichText }: SkillVideo, babyName: string): Document | undefined {
  const found = captionRichText as (Partial<Document> & { json?: Document }) | null | undefined
  const document = found?.json ?? found
  return document?.content ? (withName(document, babyName) as Document) : undefined
}
