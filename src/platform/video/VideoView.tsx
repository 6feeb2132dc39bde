import './playerBase'
import { NavigationContext } from '@react-navigation/native'
import { useVideoPlayer, type VideoPlayer, VideoView as View } from 'expo-video'
import { type Ref, use, useEffect } from 'react'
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

let playing: VideoPlayer | undefined

/** One video at a time, and none behind the next page. */
function useQuietly(player: VideoPlayer) {
  const navigation = use(NavigationContext)
  useEffect(() => navigation?.addListener('blur', () => player.pause()), [navigation, player])
  useEffect(() => {
    const change = player.addListener('playingChange', ({ isPlaying }) => {
      if (!isPlaying) return
      if (playing !== player) playing?.pause()
      playing = player
    })
    return () => {
      change.remove()
      if (playing === player) playing = undefined
    }
  }, [player])
}

/** Plays a video from the moment it is shown, with sound, the platform's own controls and full screen. */
export function VideoView({ uri, loop = false, contentFit = 'cover', ref, style }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = loop
    created.volume = 1
    created.muted = false
  })
  useQuietly(player)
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
