export { apiGetEmbeddedImagesByIdAWS, apiGetFootnotesByIdAWS } from './entries'
export { FootnotedSections, type FootnotedSectionsProps } from './FootnotedSections'
export { type NoteStyle, removeContentfulNoteTags, withoutPictures } from './markers'
