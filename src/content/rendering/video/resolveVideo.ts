import { getScreenWidth, settings } from '@/platform'

type VideoFile = { height: number; link: string }
type VideoAnswer = {
  name?: string
  files?: VideoFile[]
  width: number
  height: number
  pictures: { base_link: string }
}

const idOf = (url: string) => url.split(/[?#]/)[0]?.split('/').at(-1) ?? ''

/** What the video service knows about the video behind a link; `files` run from the smallest to the largest. */
async function askVideoService(url: string) {
  const response = await fetch(`${settings.VIMEO_API_URL}/videos/${encodeURIComponent(idOf(url))}`, {
    headers: { Authorization: `Bearer ${settings.VIMEO_ACCESS_TOKEN}` },
  })
  const video: VideoAnswer = await response.json()
  return { ...video, files: [...(video.files ?? [])].sort((a, b) => a.height - b.height) }
}

/** The service takes both addresses as they stand. */
const posterOf = ({ pictures }: Pick<VideoAnswer, 'pictures'>): string =>
  `${settings.VIMEO_IMAGE_URL}/filter/overlay?src0=${pictures.base_link}&src1=${settings.VIMEO_OVERLAY_URL}`

export type ResolvedVideo = { thumbnailUrl: string; videoUrl: string; width: number; height: number }

/** A video ready to be shown at a width, or none when the service has no files of it. */
export async function resolveVideo(url: string, width = getScreenWidth() - 32): Promise<ResolvedVideo | undefined> {
  const video = await askVideoService(url)
  const [smallest] = video.files
  return (
    smallest && {
      thumbnailUrl: posterOf(video),
      videoUrl: smallest.link,
      width,
      height: (width * video.height) / video.width,
    }
  )
}

export type VideoInfo = { thumbnailUrl: string; videoUrl: string; width: number; height: number; title?: string }

/** Failures stay out, so that the next card with the video asks again. */
const known = new Map<string, VideoInfo>()

/** What a card shows of a video; null when the service can't tell. */
export async function getVimeoVideoInfo(url: string): Promise<VideoInfo | null> {
  const id = idOf(url)
  const seen = known.get(id)
  if (seen || !id) return seen ?? null
  try {
    const video = await askVideoService(url)
    const largest = video.files.at(-1)
    if (!largest) return null
    const { width, height, name: title } = video
    const info = { thumbnailUrl: posterOf(video), videoUrl: largest.link, width, height, title }
    known.set(id, info)
    return info
  } catch {
    return null
  }
}

/** The picture that the service keeps of every video, for when it says nothing else; empty without an id. */
export function getVimeoThumbnailFallback(url: string): string {
  const id = idOf(url)
  return id && `${settings.VIMEO_IMAGE_URL}/video/${encodeURIComponent(id)}.jpg?mw=1920&mh=1080&q=70`
}
