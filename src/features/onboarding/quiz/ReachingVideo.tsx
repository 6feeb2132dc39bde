/*
 * Starts as a still picture with a play badge and becomes a video once pressed. The press looks up
 * the video's address, and storing that address in uri is what swaps the pressable for the player.
 * While the lookup runs, a spinner stands in for the picture.
 */
import Play from 'lucide-react-native/icons/play'
import { useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { resolveVideo } from '@/content/rendering/video/resolveVideo'
import { translate } from '@/i18n'
import { VideoView } from '@/platform/video'
import { ErrorHandler, Image, useBusy } from '@/ui'

const VIDEO = '1143298512'

/** Shows what reaching and grabbing looks like. Nothing is loaded before the parent asks for it. */
export function ReachingVideo() {
  const [uri, setUri] = useState<string>()
  const [isLoading, play] = useBusy(async () => {
    try {
      const video = await resolveVideo(VIDEO)
      // Thrown inside the try so that a lookup without a result ends in the same message as a
      // failed request. In both cases uri stays unset, and another press tries again.
      if (!video) throw new Error(`The video service has no files of ${VIDEO}`)
      setUri(video.videoUrl)
    } catch (error) {
      ErrorHandler({ text1: translate('library.errorTitle'), text2: translate('error.noConnection'), error })
    }
  })

  // Nothing clears uri, so the player stays until the component is unmounted.
  if (uri) {
    return (
      <View style={styles.frame}>
        <VideoView uri={uri} contentFit="contain" style={styles.whole} />
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('spoken.playVideo')}
      aria-busy={isLoading}
      onPress={() => play()}
      style={styles.frame}
    >
      {isLoading ? (
        <ActivityIndicator size="large" color="white" style={styles.whole} />
      ) : (
        <>
          <Image source={require('~assets/onboarding-v3/reaching-grabbing-question.png')} style={styles.still} />
          <View style={styles.badge}>
            <Play size={32} color="white" fill="white" />
          </View>
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  frame: {
    height: 300,
    borderRadius: 16,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  still: { ...StyleSheet.absoluteFill },
  whole: { width: '100%', height: '100%', backgroundColor: '#000000' },
  badge: { padding: 16, borderRadius: 32, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
})
