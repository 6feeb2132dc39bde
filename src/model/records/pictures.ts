import { settings } from '@/platform'
import type { Maybe } from './maybe'

/** The forms in which the services hand out pictures. */
export type EntryPicture = {
  fields?: Maybe<{ image?: Maybe<{ url?: Maybe<string>; fields?: Maybe<{ file?: Maybe<{ url?: Maybe<string> }> }> }> }>
}
export type PictureSource = Maybe<
  string | (EntryPicture & { image?: Maybe<{ url?: Maybe<string> }>; url?: Maybe<string> })
>

export type ImageSizes = { md: string; lg: string; xl: string; square: string }
export type SizedImage = { title: string; caption: string; sizes: ImageSizes }

export const entryPictureUrl = (picture: Maybe<EntryPicture>) => picture?.fields?.image?.fields?.file?.url

/** Assets are addressed without a scheme and by the host that stores them; the image service scales them. */
function onImageService(url: string): string {
  if (!url.startsWith('//')) return url
  const { CONTENTFUL_ASSET_HOST: host, CONTENTFUL_IMAGE_ORIGIN: origin } = settings
  const store = `//${host}/`
  return url.startsWith(store) ? `${origin}/${url.slice(store.length)}` : `${origin.split('//')[0]}${url}`
}

function addressOf(picture: PictureSource): Maybe<string> {
  if (typeof picture === 'string') return picture
  return entryPictureUrl(picture) || picture?.fields?.image?.url || picture?.image?.url || picture?.url
}

/** The address of a content picture at a size such as "?w=120&h=120"; empty when there is no picture. */
export function getImageUrl(picture: PictureSource, size = '', quality = 100, format = 'webp'): string {
  const address = addressOf(picture)
  return address ? `${onImageService(address)}${size}${size ? '&' : '?'}q=${quality}&fm=${format}` : ''
}

const inSizes = (address: (size: string) => string): ImageSizes => ({
  md: address('?w=180&h=180'),
  lg: address('?w=480&h=320'),
  xl: address('?w=800&h=580'),
  square: address('?w=800&h=800'),
})

/** Pictures of search hits. */
export const hitImage = (picture: PictureSource): SizedImage => ({
  title: '',
  caption: '',
  sizes: inSizes((size) => getImageUrl(picture, size)),
})

export type CaptionedImage = {
  title?: Maybe<string>
  altText?: Maybe<string>
  caption?: Maybe<string>
  image?: Maybe<{ url?: Maybe<string> }>
}

export const pageSizes = (url: Maybe<string>): ImageSizes => inSizes((size) => (url ? `${url}${size}&fm=webp` : ''))

/** Pictures of food and recipe pages. */
export const transformImage = (picture: Maybe<CaptionedImage>): SizedImage => ({
  title: picture?.title ?? '',
  caption: picture?.caption ?? '',
  sizes: pageSizes(picture?.image?.url),
})
