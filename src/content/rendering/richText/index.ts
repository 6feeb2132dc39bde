export { AccordionItem } from './AccordionItem'
export { ContentfulRichText, ContentfulRichTextV3 } from './ContentfulRichText'
export { drawEntries } from './entries'
