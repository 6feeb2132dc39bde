/*
 * Shows a picture through expo-image; a `uri` that isn't empty goes before `source`, and without
 * either nothing is drawn.
 */
import { Image as ExpoImage } from 'expo-image'
import { fits, type ImageProps } from './imageProps'

export function Image({ uri, source, resizeMode = 'cover', transition = 150, ...rest }: ImageProps) {
  const picture = uri ? { uri } : source
  if (picture === undefined) return null
  return <ExpoImage {...rest} transition={transition} source={picture} contentFit={fits[resizeMode]} />
}
