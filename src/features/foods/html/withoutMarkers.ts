import { removeContentfulNoteTags, withoutPictures } from '@/content'

const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' }

/** For a text that is shown without the footnotes and pictures that editors put into it. */
export const withoutMarkers = (html: string): string => withoutPictures(removeContentfulNoteTags(html))

/** What an HTML text says, for lines that show no formatting. */
export const plainText = (html: string): string =>
  withoutMarkers(html)
    .replace(/<\/(p|li|h\d)>/g, ' ')
    .replace(/<[^>]*>?/g, '')
    .replace(/&(\w+|#39);/g, (entity, name: string) => signs[name] ?? entity)
    .replace(/\s+/g, ' ')
    .trim()
