/*
 * Stacks a video and its optional HTML caption in one container. Only the type of the props comes
 * from './Player'; a plain import would load the player's code at once and defeat lazyPlayer.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Player } from './lazyPlayer'
import type { PlayerProps } from './Player'
import { VideoCaption } from './VideoCaption'

interface VideoPlayerProps extends PlayerProps {
  /** HTML */
  caption?: string
  containerViewStyle?: StyleProp<ViewStyle>
}

/** Plays a video of the video service inside a page. */
export const VideoPlayer = ({ caption, containerViewStyle, ...video }: VideoPlayerProps) => (
  <View style={containerViewStyle}>
    <Player {...video} />
    {caption ? <VideoCaption>{caption}</VideoCaption> : null}
  </View>
)
