/*
 * Draws the still pictures of videos as SVG, since there are no real frames to show. The video's
 * number picks the icons and the ground, so the same video looks the same each time. The drawing
 * comes back with the frame, format and quality in which it is to be sent.
 */
import type { Video } from '../catalogue'
import { compose } from '../pictures/compose'
import { icons } from '../pictures/icons'
import type { PictureRequest } from '../pictures/request'

/** Icons of the still picture, by the video's number. */
const ICONS: Record<string, string | undefined> = {
  '1143298512': 'baby bowl-with-spoon',
  '740000101': 'avocado bowl-with-spoon',
  '740000102': 'chair baby',
  '740000111': 'boiled-egg',
  '740000201': 'baby',
  '740000202': 'glass-of-milk',
  '740000203': 'strawberry kiwi-fruit grapes',
  '740000301': 'peanuts boiled-egg',
  '740000302': 'peanuts',
  '740000303': 'boiled-egg cheese-wedge peanuts',
  '740000801': 'banana',
  '740000802': 'carrot',
  '740000803': 'poultry-leg',
  '740000804': 'yogurt',
  '740000805': 'cooking',
  '740000806': 'salmon-fillet',
  '740000807': 'mixed-nuts boiled-egg',
}

const GROUNDS = ['#F9E9D6', '#DDEFE8', '#E6E3F5', '#FCE0DA', '#E0ECF7', '#F3EFC9', '#F6DFEA']

/** Small enough to lie under the button that the app draws itself. */
export const playButton = `<circle cx="600" cy="450" r="56" fill="#000" fill-opacity=".55"/>
  <path d="M582 420L632 450L582 480Z" fill="#fff"/>`

/**
 * Anything but "portrait" counts as landscape, also a missing alignment.
 */
export const shapeOf = ({ alignment }: Video) =>
  alignment === 'portrait' ? { width: 720, height: 1280 } : { width: 1280, height: 720 }

/** The still picture of a video, at most as large as asked. */
export const poster = async (
  number: string,
  video: Video,
  most: { width: number; height: number },
  overlay?: string,
): Promise<{ svg: string; asked: PictureRequest }> => {
  const { width, height } = shapeOf(video)
  // One factor for both sides keeps the proportions, and the 1 prevents enlarging. A landscape
  // video asked for within 640 by 640 gets min(1, 0.5, 0.89) = 0.5 and so becomes 640 by 360.
  const scale = Math.min(1, most.width / width, most.height / height)
  const frame = {
    width: Math.round(width * scale),
    height: Math.round(height * scale),
    fit: width > height ? 'slice' : 'meet',
  } as const
  // 740000101 leaves 1 when divided by the seven grounds and takes the second, "#DDEFE8". A number
  // that is not numeric gives NaN and falls back to the first.
  const ground = GROUNDS[Number(number) % GROUNDS.length] ?? '#F9E9D6'
  const drawing = { icons: (ICONS[number] ?? 'bowl-with-spoon').split(' '), ground, layout: 'plate' } as const
  return {
    svg: compose(number, drawing, await icons(), frame, overlay),
    asked: { frame, format: 'jpg', quality: 82 },
  }
}
