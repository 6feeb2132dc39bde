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
