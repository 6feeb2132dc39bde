/*
 * Tests the lookup of videos and the player on top of it against a faked service. `fetch` answers
 * from a table of paths, so the real resolving code runs, while the platform's video view is
 * replaced by one that only records the address it is given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { VideoViewProps } from '@/platform/video'
import { getVimeoThumbnailFallback, getVimeoVideoInfo, resolveVideo } from './resolveVideo'
import { VideoPlayer } from './VideoPlayer'

/**
 * The name has to begin with `mock`: Jest lifts jest.mock above the other code and refuses a
 * factory that uses outside variables by other names.
 */
const mockPlayed = jest.fn()
jest.mock('@/platform/video', () => ({
  allowRotation: () => () => {},
  VideoView: ({ uri }: VideoViewProps) => mockPlayed(uri) ?? null,
}))

/**
 * The files are out of order on purpose, so that picking the smallest or the largest proves the
 * sorting. Video 13 exists but has no files, and 14 is missing.
 */
const answers: Record<string, object> = {
  '/videos/12': {
    width: 1080,
    height: 1920,
    pictures: { base_link: 'https://v.test/p' },
    files: [1080, 360, 720].map((height) => ({ height, link: `https://v.test/${height}.mp4` })),
  },
  '/videos/13': { files: [] },
}

beforeEach(() => {
  mockPlayed.mockClear()
  global.fetch = jest.fn(async (url: string) => {
    const path = url.slice(url.indexOf('/videos/'))
    // For an unknown path, parsing throws, as it would if the service sent a web page in place of
    // JSON.
    return { json: async () => answers[path] ?? JSON.parse('<html>') }
  }) as unknown as typeof fetch
})

it('plays the smallest file once it is tapped, in the proportions of the video', async () => {
  // 360 * 1920 / 1080 = 640.
  expect((await resolveVideo('https://vimeo.test/12', 360))?.height).toBe(640)
  // The query must not become part of the id; otherwise the path would not match '/videos/12'.
  render(<VideoPlayer url="https://vimeo.test/12?share=copy" />)
  fireEvent.press(await screen.findByLabelText('Play video'))
  expect(mockPlayed).toHaveBeenCalledWith('https://v.test/360.mp4')
})

it('says why there is no video, until there is one', async () => {
  const { rerender } = render(<VideoPlayer url="" />)
  expect(await screen.findByText(/^Error loading video\s*$/)).toBeTruthy()
  // The same player gets one link after another, so each outcome has to replace the one before.
  rerender(<VideoPlayer url="https://vimeo.test/13" />)
  expect(await screen.findByText('Error loading video: Progressive video files not found')).toBeTruthy()
  rerender(<VideoPlayer url="https://vimeo.test/14" />)
  expect(await screen.findByText(/vimeo.test\/14/)).toBeTruthy()
  rerender(<VideoPlayer url="https://vimeo.test/12" />)
  expect(await screen.findByLabelText('Play video')).toBeTruthy()
  expect(screen.queryByText(/Error/)).toBeNull()
})

it('asks once what a card shows of a video, and again after a failure', async () => {
  const info = await getVimeoVideoInfo('https://vimeo.test/12')
  expect(info).toMatchObject({ videoUrl: 'https://v.test/1080.mp4', width: 1080 })
  // `toBe` asks for the very same object, which only the remembered answer can be.
  expect(await getVimeoVideoInfo('https://vimeo.test/12')).toBe(info)
  for (const link of [
    'https://vimeo.test/13',
    'https://vimeo.test/14',
    'https://vimeo.test/14',
    'https://vimeo.test/',
  ]) {
    expect(await getVimeoVideoInfo(link)).toBeNull()
  }
  // One request for 12, one for 13 and two for 14, whose failure isn't remembered. The link
  // without an id asks nothing.
  expect(fetch).toHaveBeenCalledTimes(4)
  expect(getVimeoThumbnailFallback('https://vimeo.test/')).toBe('')
})
