/*
 * Shows the registered images in a grid and plays the confetti on demand, restarting it through a
 * counter used as key.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AeroButton } from '@/ui/buttons'
import { Confetti, Image, type ImageKey, imageRegistry } from '@/ui/pictures'
import { Text } from '@/ui/text'
import { colors } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * The animation is left out of the still images and has its own sample below.
 */
const keys = Object.keys(imageRegistry).filter((key) => key !== 'confettiAnimation') as ImageKey[]

export const PicturesPage = () => {
  // At 0 nothing is mounted. Going from 1 to 2 changes the key, so React mounts a new `Confetti`
  // and the animation starts over.
  const [plays, setPlays] = useState(0)
  return (
    <>
      <Sample name="imageRegistry">
        <View style={styles.pictures}>
          {keys.map((key) => (
            <View key={key} style={styles.picture}>
              <Image source={imageRegistry[key]} resizeMode="contain" style={styles.image} />
              <Text size="xs" text={key} numberOfLines={1} />
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="confettiAnimation">
        <View style={styles.stage}>{plays > 0 && <Confetti key={plays} />}</View>
        <AeroButton variant="secondary" text="confettiAnimation" onPress={() => setPlays(plays + 1)} />
      </Sample>
    </>
  )
}

/**
 * `stage` has a fixed height, so the button does not move when the confetti appears.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  picture: { width: '33.3%', paddingRight: 10, gap: 4 },
  image: { width: '100%', aspectRatio: 1, borderRadius: 12, backgroundColor: colors.palette.neutral600 },
  stage: { height: 320, borderRadius: 16, backgroundColor: colors.palette.neutral600 },
})
