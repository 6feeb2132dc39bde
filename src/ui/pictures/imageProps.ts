import type { ImageProps as ExpoImageProps } from 'expo-image'

export interface ImageProps
  extends Pick<ExpoImageProps, 'accessibilityLabel' | 'onError' | 'recyclingKey' | 'style' | 'testID'> {
  /** The address of a picture; an empty one draws nothing. */
  uri?: string | null
  /** A picture that ships with the app. */
  source?: number
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center'
  /** Milliseconds in which the picture comes up once it has loaded. */
  transition?: number
}

export const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const
