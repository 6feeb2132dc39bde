import { View } from 'react-native'
import { fits, type ImageProps } from './imageProps'

function askAgain(picture: HTMLImageElement) {
  picture.hidden = false
  picture.setAttribute('src', picture.src)
}

/** The browser's own picture, drawn once and without fading in: lists hold hundreds. */
export function Image({ uri, source, resizeMode = 'cover', accessibilityLabel, onError, style, testID }: ImageProps) {
  // What a browser build holds of a picture reads as its address.
  const address = uri || source?.toString()
  if (!address) return null
  return (
    <View testID={testID} style={[{ overflow: 'hidden' }, style]}>
      <img
        key={address}
        src={address}
        alt={accessibilityLabel ?? ''}
        loading="lazy"
        decoding="async"
        draggable={false}
        onError={({ currentTarget }) => {
          // Instead of the browser's mark for a broken picture.
          currentTarget.hidden = true
          window.addEventListener('online', () => askAgain(currentTarget), { once: true })
          onError?.({ error: address })
        }}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fits[resizeMode] }}
      />
    </View>
  )
}
