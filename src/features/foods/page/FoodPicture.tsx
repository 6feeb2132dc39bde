import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image, imageRegistry } from '@/ui'

interface FoodPictureProps {
  picture?: string
  /** Whether one may still come. */
  isKnown?: boolean
  aspectRatio: number
}

/** A food's picture across the page. */
export function FoodPicture({ picture, isKnown = true, aspectRatio }: FoodPictureProps) {
  const [missing, setMissing] = useState<string>()
  return (
    <View style={[styles.picture, { aspectRatio }]}>
      {isKnown && (
        <Image
          uri={picture === missing ? undefined : picture}
          source={imageRegistry.foodIconPlaceholder}
          onError={() => setMissing(picture)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: aeroTheme.colors.backgroundTertiary },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})

/** Where a warning stands that may come late: over the picture's lower edge it moves nothing. */
export const overPicture = styles.over
