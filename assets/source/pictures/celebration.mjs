import { place } from '../elements/shapes.mjs'
import { partyHat, snippets } from '../elements/things.mjs'

export const celebration = {
  'confetti.png': { width: 390, height: 300, draw: () => snippets(390, 300, 84, { scale: 1.1 }) },
  /** Lies over the avatar's circle (radius 60 around 119, 100) and puts the hat on it. */
  'complete-hat.png': {
    width: 190,
    height: 143,
    draw: () =>
      place(partyHat(), 101, 43, { turn: -16, scale: 0.8 }) +
      place(snippets(50, 116, 6, { seed: 11 }), 4, 8) +
      place(snippets(50, 44, 4, { seed: 5 }), 136, 2),
  },
}
