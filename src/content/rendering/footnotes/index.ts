export { apiGetEmbeddedImagesByIdAWS, apiGetFootnotesByIdAWS } from './entries'
export { FootnotedSections } from './FootnotedSections'
export { type NoteStyle, removeContentfulNoteTags, withoutPictures } from './markers'
