export {
  apiGetEmbeddedImagesByIdAWS,
  apiGetFootnotesByIdAWS,
  FootnotedSections,
  type NoteStyle,
  removeContentfulNoteTags,
  withoutPictures,
} from './footnotes'
export { createHtmlString, type HtmlLook, type HtmlString, prepareHtml, types } from './html'
export { RenderHtml, RenderHtmlV3, renderHtmlStringV3 } from './RecipeHtml'
export { RenderHtmlWithFootnotes, renderHtmlString } from './RenderHtmlWithFootnotes'
export {
  AccordionItem,
  ContentfulRichText,
  ContentfulRichTextV3,
  drawEntries,
  type RichTextOptions,
  type RichTextProps,
} from './richText'
export { askVideoService, posterOf, VideoPlayer, type VideoPlayerProps } from './video'
