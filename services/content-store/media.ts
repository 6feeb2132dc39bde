/*
 * Turns catalogue pictures, videos and the pieces embedded in rich text into the plain objects
 * that GraphQL reads its fields from. Builders take a record and a view, and the view supplies the
 * language and the base for picture addresses. Lists start from ids, which are looked up first and
 * then handed to `collection` with the builder for one item. `embeddedEntry` picks the builder by
 * the record's type and reuses the picture and video builders for the rows.
 */
import { catalogue, type Embedded, embeddedById, type Picture, type Video, videoById } from '../catalogue'
import { DRAWING_SIZE } from '../pictures/size'
import { pictureUrl, type View } from '../view'
import { collection, type Entry, found, sys, text } from './fields'

/**
 * A missing picture is passed through as it came, so callers need no check of their own. The file
 * has an id apart from its picture's entry: picture `p1` gives `p1-file`. All assets report the
 * same fixed size.
 */
export const asset = (picture: Picture | null | undefined, view: View) =>
  picture && {
    sys: sys(`${picture.id}-file`, view),
    url: pictureUrl(picture, view),
    title: picture.title?.[view.language],
    ...DRAWING_SIZE,
  }

/**
 * Needs a real picture, since it reads `picture.id` at once; callers with an optional picture test
 * it first. The title doubles as the alternative text.
 */
export const image = (picture: Picture, view: View): Entry => ({
  __typename: 'Image',
  sys: sys(picture.id, view),
  title: picture.title?.[view.language],
  altText: picture.title?.[view.language],
  caption: picture.caption?.[view.language],
  image: asset(picture, view),
  link: picture.link,
  platforms: picture.platforms,
})

/**
 * The default covers undefined only, so a record without pictures gives an empty collection, while
 * null would reach `collection` as it is.
 */
export const images = (pictures: readonly Picture[] = [], view: View) =>
  collection(pictures, (picture) => image(picture, view))

export const video = (one: Video, view: View): Entry => ({
  __typename: 'Video',
  sys: sys(one.id, view),
  title: one.title[view.language],
  caption: one.caption?.[view.language],
  alignment: one.alignment,
  vimeoUrl: one.vimeoUrl,
  videoDuration: one.duration,
})

/**
 * A video may be listed on its own or be embedded in a text. The list of videos wins when both
 * know the id, and the type test keeps an embedded piece of another kind from passing as a video.
 */
const findVideo = (id: string): Video | undefined => {
  const embedded = embeddedById.get(id)
  return videoById.get(id) ?? (embedded?.type === 'Video' ? embedded : undefined)
}

export const videos = (ids: readonly string[] | undefined, view: View) =>
  collection(found(ids, findVideo), (one) => video(one, view))

const findPicture = (id: string): Picture | undefined => {
  const embedded = embeddedById.get(id)
  return embedded?.type === 'Image' ? embedded : undefined
}

/**
 * The order here matters: a footnote's index goes into its `sys`. The root footnote query reads
 * this same array.
 */
export const footnotes = catalogue.embedded.filter((one) => one.type === 'Footnote')

/**
 * `one.type` serves as `__typename`, so the catalogue's type names must equal those in the schema.
 * There is no default case: under strict null checks, a new kind of embedded piece fails to
 * compile until it gets a case here.
 */
export const embeddedEntry = (one: Embedded, view: View): Entry => {
  const head = { __typename: one.type, sys: sys(one.id, view) }
  switch (one.type) {
    case 'Image':
      return image(one, view)
    case 'Video':
      return video(one, view)
    case 'ImageRow':
      return { ...head, platforms: one.platforms, imagesCollection: images(found(one.pictures, findPicture), view) }
    case 'VideoRow':
      return { ...head, videosCollection: videos(one.videos, view) }
    case 'Accordion':
      return { ...head, headline: text(one.headline, view), content: text(one.content, view) }
    // The second `sys` must come after the spread to replace the one from `head`. `indexOf`
    // compares by identity, so `one` has to be the catalogue's own object; a copy would get index
    // -1.
    case 'Footnote':
      // Published in reading order, so that lists of footnotes come newest, that is last, first.
      return {
        ...head,
        sys: sys(one.id, view, 365, footnotes.indexOf(one)),
        name: one.name,
        entry: text(one.entry, view),
      }
    case 'PlatformSpecificEntry':
      return { ...head, platform: one.platform, platformSpecificContent: text(one.content, view) }
    case 'Quote':
      return {
        ...head,
        text: one.text[view.language],
        authorName: one.authorName,
        authorTitle: one.authorTitle[view.language],
        authorAvatar: asset(one.avatar, view),
      }
  }
}
