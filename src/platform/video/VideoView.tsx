import { useVideoPlayer, VideoView as View } from 'expo-video'
import { type Ref, useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface VideoViewProps {
  /** The address of a video file. */
  uri: string
  loop?: boolean
  contentFit?: 'cover' | 'contain'
  ref?: Ref<View>
  style?: StyleProp<ViewStyle>
}

const fullscreen = { enable: true }

/** Plays a video from the moment it is shown, with sound, the platform's own controls and full screen. */
export function VideoView({ uri, loop = false, contentFit = 'cover', ref, style }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = loop
    created.volume = 1
    created.muted = false
  })
  useEffect(() => player.play(), [player])
  return (
    <View
      ref={ref}
      player={player}
      style={style}
      contentFit={contentFit}
      nativeControls
      fullscreenOptions={fullscreen}
    />
  )
}
