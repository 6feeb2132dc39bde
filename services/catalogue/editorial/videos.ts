/*
 * Holds the editorial videos as finished records with an id, a title in two languages, an
 * alignment and an address. One small helper takes the values of an entry by position and builds
 * the address from the number alone, so an entry never spells out a full link. The list is
 * constant data, put together once when the module loads. Food pages name their videos by id, so
 * changing an id here means changing it wherever it is used.
 */
import type { Video } from '../types'

/** The video service knows a video by the last part of its address; its shape is told by `alignment`. */
const video = (
  id: string,
  number: string,
  alignment: 'landscape' | 'portrait',
  title: Video['title'],
  duration?: string,
  caption?: Video['caption'],
): Video => ({ id, title, caption, alignment, vimeoUrl: `https://vimeo.com/${number}`, duration })

/**
 * Duration comes before caption among the helper's arguments, so an entry with a caption has to
 * give a duration too, as the three allergen videos do. The last two entries give neither, and
 * both fields are then undefined. Duration is text, not a number. The mark [[name]] stands in both
 * languages of a caption and has to be kept letter for letter when the wording changes.
 */
export const editorialVideos: Video[] = [
  video(
    'video-readiness-quiz',
    '1143298512',
    'landscape',
    { en: 'Is baby ready for solids?', es: '¿Tu bebé ya puede comer sólidos?' },
    '1',
  ),
  video(
    'video-first-meal',
    '740000101',
    'landscape',
    { en: 'A first meal, start to finish', es: 'Una primera comida, de principio a fin' },
    '4',
  ),
  video(
    'video-high-chair',
    '740000102',
    'landscape',
    { en: 'Setting up the high chair', es: 'Cómo ajustar la silla alta' },
    '3',
  ),
  video(
    'video-gagging',
    '740000201',
    'portrait',
    { en: 'What gagging looks like', es: 'Cómo se ven las arcadas' },
    '2',
  ),
  video(
    'video-open-cup',
    '740000202',
    'portrait',
    { en: 'First sips from an open cup', es: 'Primeros sorbos en vaso abierto' },
    '1',
  ),
  video(
    'video-cutting-fruit',
    '740000203',
    'portrait',
    { en: 'Cutting fruit for every age', es: 'Cómo cortar fruta para cada edad' },
    '2',
  ),
  video(
    'video-allergen-why',
    '740000301',
    'portrait',
    { en: 'Why introduce allergens early', es: 'Por qué introducir pronto los alérgenos' },
    '1',
    {
      en: 'Meeting the common allergens early, and again and again, helps [[name]] get used to them.',
      es: 'Conocer pronto los alérgenos más comunes, y repetirlos a menudo, ayuda a [[name]] a acostumbrarse a ellos.',
    },
  ),
  video(
    'video-allergen-how',
    '740000302',
    'portrait',
    { en: 'One allergen at a time', es: 'Un alérgeno a la vez' },
    '1',
    {
      en: 'Offer one new allergen at a time, at home and early in the day, so that you have time to watch for a reaction.',
      es: 'Ofrece un solo alérgeno nuevo a la vez, en casa y temprano, para tener tiempo de observar si hay una reacción.',
    },
  ),
  video(
    'video-allergen-after',
    '740000303',
    'portrait',
    { en: 'Keep it on the menu', es: 'Que siga en el menú' },
    '1',
    {
      en: 'Once an allergen has gone well, keep serving it every week. Regular bites matter as much as the first one.',
      es: 'Cuando un alérgeno haya ido bien, sigue sirviéndolo cada semana. Repetirlo importa tanto como la primera vez.',
    },
  ),
  // For the house style: one video whose files are gone, and one that the video service does not know.
  video('video-without-files', '740000900', 'landscape', { en: 'A video without files', es: 'Un video sin archivos' }),
  video('video-unknown', '740000999', 'landscape', { en: 'An unknown video', es: 'Un video desconocido' }),
]
