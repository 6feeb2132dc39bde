/*
 * Spanish home screen headings; the tip heading is typed in capitals, not styled.
 */
import type { home as english } from '../en/home'

export const home: typeof english = {
  tipOfTheDay: 'CONSEJO DEL DÍA',
  learnMore: 'Más información',
  recommendedForYou: 'Recomendado para ti',
  guides: 'Guías',
  courses: 'Cursos',
}
