export {
  apiGetEmbeddedImagesByIdAWS,
  apiGetFootnotesByIdAWS,
  FootnotedSections,
  type NoteStyle,
  removeContentfulNoteTags,
  withoutPictures,
} from './footnotes'
export { createHtmlString, type HtmlLook, prepareHtml, types } from './html'
export { RenderHtml, RenderHtmlV3, renderHtmlStringV3 } from './RecipeHtml'
export { RenderHtmlWithFootnotes, renderHtmlString } from './RenderHtmlWithFootnotes'
export { AccordionItem, ContentfulRichText, ContentfulRichTextV3, drawEntries } from './richText'
export { VideoPlayer } from './video'
