/*
 * Builds the quotes of the editorial pages, each a text in two languages joined with its author's
 * name, title and avatar. The author details stand once in a table, and a small builder copies
 * them into each quote by key. The avatars are drawn by `picture` when the module loads, so the
 * finished list holds plain data.
 */
import type { Embedded, Localized } from '../types'
import { picture } from './pictures'

/**
 * The keys serve only for the lookup in `quote` and never reach the result. The avatar's id comes
 * from its path instead: '/people/dr-q' gives 'image-people-dr-q'.
 */
const people = {
  lumi: {
    authorName: 'Lumi Quellon',
    authorTitle: { en: 'Infant feeding therapist', es: 'Terapeuta de alimentación infantil' },
    avatar: picture('/people/lumi', 'woman', '#F9DDE4', 'single'),
  },
  brenna: {
    authorName: 'Brenna Vastrid',
    authorTitle: { en: 'Infant feeding therapist', es: 'Terapeuta de alimentación infantil' },
    avatar: picture('/people/brenna', 'woman-red-hair', '#DDEBDC', 'single'),
  },
  drQ: {
    authorName: 'Dr. Imrelle Zendrova',
    authorTitle: { en: 'Pediatric allergist', es: 'Alergóloga pediátrica' },
    avatar: picture('/people/dr-q', 'woman-health-worker', '#DCE6F7', 'single'),
  },
  perrin: {
    authorName: 'Perrin Dostrell',
    authorTitle: { en: 'Pediatric dietitian', es: 'Nutricionista pediátrica' },
    avatar: picture('/people/perrin', 'woman-cook', '#FCEBC9', 'single'),
  },
  pellam: {
    authorName: 'Dr. Yselde Pellam',
    authorTitle: { en: 'Pediatrician', es: 'Pediatra' },
    avatar: picture('/people/pellam', 'woman-scientist', '#E9E1F5', 'single'),
  },
}

/**
 * `keyof typeof people` makes a misspelt author a compile error. The author is spread last, so a
 * field called `id`, `type` or `text` in `people` would overwrite the quote's own. The spread is
 * shallow: two quotes by one author share the same avatar and title objects.
 */
const quote = (id: string, person: keyof typeof people, text: Localized): Embedded & { type: 'Quote' } => ({
  type: 'Quote',
  id: `quote-${id}`,
  text,
  ...people[person],
})

/**
 * The first argument must be unique, since it becomes the id: 'mess' gives 'quote-mess'.
 */
export const quotes = [
  quote('mess', 'lumi', {
    en: 'A messy face is a learning face. Save the washcloth for the end.',
    es: 'Una cara manchada es una cara que aprende. Guarda el paño para el final.',
  }),
  quote('watching', 'brenna', {
    en: 'The best toy at the table is you, eating with joy.',
    es: 'El mejor juguete de la mesa eres tú, comiendo con gusto.',
  }),
  quote('regular', 'drQ', {
    en: 'The first bite opens the door. The weekly bites keep it open.',
    es: 'El primer bocado abre la puerta. Los de cada semana la mantienen abierta.',
  }),
  quote('iron', 'perrin', {
    en: 'If you plan only one thing, plan the iron. The rest finds its way.',
    es: 'Si solo planificas una cosa, que sea el hierro. Lo demás se acomoda.',
  }),
  quote('appetite', 'pellam', {
    en: 'Look at the week, not at the plate. Babies balance their food over days.',
    es: 'Mira la semana, no el plato. Los bebés equilibran su comida a lo largo de los días.',
  }),
  quote('no-thanks', 'brenna', {
    en: '"No" often means "not yet". Put it on the table again on Thursday.',
    es: '"No" a menudo quiere decir "todavía no". Vuelve a ponerlo en la mesa el jueves.',
  }),
  quote('textures', 'lumi', {
    en: 'Mouths learn what they get to practice. Give them lumps.',
    es: 'La boca aprende lo que practica. Dale grumos.',
  }),
  quote('calm', 'pellam', {
    en: 'Your calm face is part of the meal.',
    es: 'Tu cara tranquila es parte de la comida.',
  }),
]
