import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image'

export interface ImageProps extends Omit<ExpoImageProps, 'source' | 'contentFit'> {
  /** The address of a picture; an empty one draws nothing. */
  uri?: string | null
  /** A picture that ships with the app. */
  source?: number
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center'
}

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

export function Image({ uri, source, resizeMode = 'cover', ...rest }: ImageProps) {
  const picture = uri ? { uri } : source
  if (picture === undefined) return null
  return <ExpoImage transition={150} {...rest} source={picture} contentFit={fits[resizeMode]} />
}
