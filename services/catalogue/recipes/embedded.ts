/*
 * Holds the pictures, accordions and videos that recipe steps point to by id, written in triple
 * braces inside both language texts. Pictures go through one helper that derives id and path from
 * a short name, while the accordion and the video spell theirs out. Renaming an id means changing
 * every step text that carries it.
 */
import type { Embedded, Picture, Video } from '../types'
import { allergenPictures } from './series'

/**
 * The name 'bolognese-print' yields the id 'image-bolognese-print', the form step texts use. Icons
 * are split on single spaces, so a double space would add an empty icon name. Because rest is
 * spread last, it overrides any default above it.
 */
const picture = (name: string, icons: string, ground: string, caption: Picture['caption'], rest: Partial<Picture>) =>
  ({
    type: 'Image',
    id: `image-${name}`,
    path: `/recipes/steps/${name}.png`,
    caption,
    drawing: { icons: icons.split(' '), ground, layout: 'scatter' },
    ...rest,
  }) satisfies Embedded

export const recipeEmbedded: Embedded[] = [
  picture(
    'broccoli-size',
    'broccoli hand-with-fingers-splayed',
    '#DDEFE0',
    { en: 'As long as your hand is wide', es: 'Tan largo como el ancho de tu mano' },
    { platforms: ['App'] },
  ),
  picture(
    'oat-fingers-tray',
    'strawberry cookie',
    '#FFF0C9',
    { en: 'More about rolled oats', es: 'Más sobre los copos de avena' },
    { link: 'https://en.wikipedia.org/wiki/Rolled_oats' },
  ),
  picture(
    'bolognese-print',
    'spaghetti printer',
    '#FADDD7',
    { en: 'A version to print', es: 'Una versión para imprimir' },
    { platforms: ['Web'] },
  ),
  {
    type: 'Accordion',
    id: 'accordion-egg-done',
    headline: { en: 'How do I know that the egg is cooked?', es: '¿Cómo sé que el huevo está bien cocido?' },
    content: {
      en: 'Press the middle with a spoon: nothing liquid should come out, and white and yolk should both be firm. Babies should not eat runny egg.',
      es: 'Presiona el centro con una cuchara: no debe salir nada líquido, y la clara y la yema deben estar firmes. Un bebé no debe comer huevo poco cocido.',
    },
  },
  ...allergenPictures,
]

export const recipeVideos: Video[] = [
  {
    id: 'video-egg-strips',
    title: { en: 'Egg strips in two minutes', es: 'Tiras de huevo en dos minutos' },
    alignment: 'landscape',
    vimeoUrl: 'https://vimeo.com/740000111',
    duration: '2',
  },
]
