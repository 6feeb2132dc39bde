/*
 * Shows a video from a link: a skeleton while the service is asked, then the poster with a play
 * button, and the video itself after a tap, or else an error message. useVideo turns the link and
 * the width into one Outcome, whose form decides what is drawn. The tap is remembered as the
 * address that plays, not as a yes or no, so a player that is given another video starts again
 * from its poster.
 */
import Play from 'lucide-react-native/icons/play'
import Video from 'lucide-react-native/icons/video'
import { useEffect, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { captureException } from '@/core/reports'
import { translate } from '@/i18n'
import type { Maybe } from '@/model/records/maybe'
import { getScreenWidth } from '@/platform'
import { allowRotation, VideoView, type VideoViewProps } from '@/platform/video'
import { AeroSkeletonView, ErrorMessage, getColor, Image } from '@/ui'
import { type ResolvedVideo, resolveVideo } from './resolveVideo'

export interface PlayerProps {
  url?: Maybe<string>
  /**
   * Without it, the video takes the width of the screen less 32.
   */
  width?: number
  /** The height always follows the video's own proportions. */
  height?: number
  forwardedRef?: VideoViewProps['ref']
  videoStyle?: StyleProp<ViewStyle>
}

/**
 * Undefined while the answer is awaited. The other two forms stay until the link or the width
 * changes.
 */
type Outcome = { video: ResolvedVideo } | { error: string } | undefined

/**
 * Turns failures of the lookup into outcomes, so useVideo needs no catch of its own. Only thrown
 * errors are reported; an empty link or a video without files just shows its message.
 */
async function resolve(url: Maybe<string>, width?: number): Promise<Outcome> {
  if (!url) return { error: 'Error loading video\r\n' }
  try {
    const video = await resolveVideo(url, width)
    return video ? { video } : { error: 'Error loading video: Progressive video files not found' }
  } catch (error) {
    captureException(error)
    return { error: `Error loading video\r\n${url}` }
  }
}

function useVideo(url: Maybe<string>, width?: number): Outcome {
  const [outcome, setOutcome] = useState<Outcome>()
  useEffect(() => {
    // Each run of the effect has its own flag. The cleanup clears it when the link changes or the
    // player goes away, so a slow answer for the old link can't replace the new one.
    let isCurrent = true
    // Back to the skeleton, or the previous video or error would stay on the screen until the next
    // answer.
    setOutcome(undefined)
    resolve(url, width).then((next) => isCurrent && setOutcome(next))
    return () => {
      isCurrent = false
    }
  }, [url, width])
  return outcome
}

/** Plays a video of the video service. Its file loads with the first tap: a page may hold many videos. */
export function Player({ url, width, forwardedRef, videoStyle }: PlayerProps) {
  const outcome = useVideo(url, width)
  const [playing, setPlaying] = useState<string>()
  // Passed as the effect itself: it runs once on mounting, and the function it returns runs on
  // unmounting.
  useEffect(allowRotation, [])

  if (!outcome) {
    // The same default as in resolveVideo, so the frame keeps its width when the answer arrives.
    const shown = width ?? getScreenWidth() - 32
    return (
      <View style={[styles.frame, { width: shown }]}>
        <AeroSkeletonView aspectRatio={16 / 9} borderRadius={4} backgroundColor={grey} />
      </View>
    )
  }
  if ('error' in outcome) {
    return (
      <View>
        <View style={[styles.failed, { width }]}>
          <Video width={32} height={32} color={getColor('gray-300')} />
        </View>
        <ErrorMessage error={outcome.error} />
      </View>
    )
  }
  const { thumbnailUrl, videoUrl, ...size } = outcome.video
  // Inside lists and quotes there is less room than the page has.
  const frame = { width: size.width, aspectRatio: size.width / size.height }
  return (
    <View style={[styles.frame, frame]}>
      <Image uri={thumbnailUrl} style={[styles.cover, styles.video]} />
      {playing === videoUrl ? (
        <VideoView
          key={videoUrl}
          ref={forwardedRef}
          uri={videoUrl}
          loop
          style={[styles.cover, styles.whole, styles.video, videoStyle]}
        />
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('spoken.playVideo')}
          style={[styles.cover, styles.centre]}
          onPress={() => setPlaying(videoUrl)}
        >
          <View style={styles.badge}>
            <Play size={32} color="white" fill="white" />
          </View>
        </Pressable>
      )}
    </View>
  )
}

/**
 * Has to stand above the styles, which read it while the module loads.
 */
const grey = getColor('gray-200')

/**
 * `maxWidth` can make the frame narrower than the video was resolved for. The height follows,
 * because the frame sets a ratio instead of a height: 360 by 640 in a space of 270 becomes 270 by
 * 480.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: '100%', borderRadius: 4, backgroundColor: grey },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  // A browser's video keeps its own size between two edges.
  whole: { width: '100%', height: '100%' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  video: { borderRadius: 4 },
  badge: { padding: 16, borderRadius: 32, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  failed: {
    height: 300,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: grey,
    borderRadius: 4,
    marginBottom: 4,
  },
})
