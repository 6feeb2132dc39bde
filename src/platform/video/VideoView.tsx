import type { VideoView as Handle } from 'expo-video'
import { lazy, type Ref, Suspense } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type VideoViewProps = {
  /** The address of a video file. */
  uri: string
  loop?: boolean
  contentFit?: 'cover' | 'contain'
  ref?: Ref<Handle>
  style?: StyleProp<ViewStyle>
}

const Player = lazy(async () => ({ default: (await import('./Player')).Player }))

/** Plays a video from the moment it is shown, with sound, the platform's own controls and full screen. */
export const VideoView = (props: VideoViewProps) => (
  <Suspense fallback={null}>
    <Player {...props} />
  </Suspense>
)
