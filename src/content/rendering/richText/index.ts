export { AccordionItem } from './AccordionItem'
export { ContentfulRichText, ContentfulRichTextV3 } from './ContentfulRichText'
export type { RichTextOptions, RichTextProps } from './drawings'
export { drawEntries } from './entries'
