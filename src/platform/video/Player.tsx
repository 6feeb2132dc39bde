/*
 * Shows a video that starts with sound as soon as its player is made. Unlike `VideoView`, it
 * neither pauses another video nor stops when the page loses focus.
 */
import { useVideoPlayer, VideoView as View } from 'expo-video'
import type { VideoViewProps } from './VideoView'

/**
 * One object for every drawing, so the view's prop keeps its identity.
 */
const fullscreen = { enable: true }

export function Player({ uri, loop = false, contentFit = 'cover', ref, style }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = loop
    created.volume = 1
    created.muted = false
    created.play()
  })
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
