import { useMemo } from 'react'
import { ContentfulRichTextV3, drawEntries } from '@/content'
import type { LinkedText } from '@/model/records'

/** The steps with their pictures, videos and passages that open. */
export function RecipeDirectionsRichTextV3({ directions }: { directions: LinkedText }) {
  const options = useMemo(() => drawEntries(directions?.links), [directions])
  return <ContentfulRichTextV3 value={directions?.json} options={options} />
}
