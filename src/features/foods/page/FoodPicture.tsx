import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { aeroTheme, Image, imageRegistry } from '@/ui'

/** A food's picture across the page. */
export function FoodPicture({ picture, aspectRatio }: { picture?: string; aspectRatio: number }) {
  const [missing, setMissing] = useState<string>()
  return (
    <Image
      uri={picture === missing ? undefined : picture}
      source={imageRegistry.foodIconPlaceholder}
      onError={() => setMissing(picture)}
      style={[styles.picture, { aspectRatio }]}
    />
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', backgroundColor: aeroTheme.colors.backgroundTertiary } })
