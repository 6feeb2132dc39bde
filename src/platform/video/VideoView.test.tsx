/*
 * Checks that starting one video pauses the other, and that leaving the page pauses what is left.
 * The fake players tell their listeners about each change, which is what `VideoView` relies on to
 * find the one to pause. A fake navigation collects the blur listeners, so that the test can leave
 * the page by calling them.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { VideoView } from './VideoView'

type Listener = (change: { isPlaying: boolean }) => void

/** Like the real one, it tells whenever it begins or stops. */
const mockPlayer = (uri: string) => {
  const listeners = new Set<Listener>()
  const player = {
    uri,
    isPlaying: false,
    change(isPlaying: boolean) {
      player.isPlaying = isPlaying
      // Told at once, within `play` itself: the pause of the other video is done before `play`
      // returns.
      for (const listen of listeners) listen({ isPlaying })
    },
    play: () => player.change(true),
    pause: () => player.change(false),
    addListener(_: string, listen: Listener) {
      listeners.add(listen)
      return { remove: () => listeners.delete(listen) }
    },
  }
  return player
}
const mockPlayers: Record<string, ReturnType<typeof mockPlayer>> = {}
jest.mock('expo-video', () => ({
  useVideoPlayer: (uri: string) => {
    // One player for each address, kept across drawings. The effects of `VideoView` depend on the
    // player's identity, so a new one at each drawing would start playing again.
    mockPlayers[uri] ??= mockPlayer(uri)
    return mockPlayers[uri]
  },
  VideoView: () => null,
}))

const playing = () => Object.values(mockPlayers).flatMap(({ uri, isPlaying }) => (isPlaying ? uri : []))

it('plays one video at a time, and none behind the next page', () => {
  const left = new Set<() => void>()
  const navigation = {
    addListener(_: 'blur', onBlur: () => void) {
      left.add(onBlur)
      // Unmounting a video takes its listener out, so `left` holds those of the videos still
      // shown.
      return () => left.delete(onBlur)
    },
  }
  const page = (...videos: string[]) => (
    <NavigationContext value={navigation as never}>
      {videos.map((uri) => (
        <VideoView key={uri} uri={uri} />
      ))}
    </NavigationContext>
  )
  const { rerender } = render(page('cut'))
  // `cut` was playing; `serve` starts when it mounts, and its listener pauses `cut`.
  rerender(page('cut', 'serve'))
  expect(playing()).toEqual(['serve'])
  // Started from outside the component, as the player's own controls would do it: the rule must
  // hold here too.
  act(() => mockPlayers.cut?.play())
  expect(playing()).toEqual(['cut'])
  rerender(page('cut'))
  for (const onBlur of left) act(onBlur)
  expect(playing()).toEqual([])
})
