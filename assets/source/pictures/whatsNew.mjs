/*
 * Draws one wide banner with three round stops along a dotted trail and exports it once per
 * language. A shared function takes the three labels and returns size, scale and a draw function,
 * so a change to the drawing reaches both pictures.
 */
import { egg, peanut } from '../elements/foods.mjs'
import * as c from '../elements/palette.mjs'
import { babyFace } from '../elements/people.mjs'
import { box, circle, fill, line, place, text } from '../elements/shapes.mjs'
import { bowl, steam } from '../elements/things.mjs'

/** The guided path from the first bite through the allergens to a child that eats along. */
const path = (first, second, third) => ({
  width: 642,
  scale: 2,
  height: 289,
  draw: () => {
    // The white disc is 2 smaller and sits 3 higher than the darker one, so the rim is 5 thick
    // below and vanishes at the top, like a shadow.
    const stop = (x, y, label, content) =>
      fill(circle(x, y, 68), c.cream.dark) +
      fill(circle(x, y - 3, 66), c.white.base) +
      place(content, x, y - 2) +
      text(label, x, 242, { size: 25, color: c.navy.base })
    // The trail runs through the stops' centres, such as 321, 112, and comes before them so that
    // their discs cover it.
    return (
      fill(box(4, 4, 634, 281, 56), c.cream.base) +
      `<g stroke-dasharray="1 15">${line('M118 122C190 58 250 58 321 112C392 168 452 168 524 122', c.rust.base, 6)}</g>` +
      stop(
        118,
        122,
        first,
        place(steam(c.slate.light), 0, -36, { scale: 0.5 }) + place(bowl(c.tomato, c.carrot), 0, 10, { scale: 0.95 }),
      ) +
      stop(321, 112, second, place(egg(), -20, -8, { scale: 0.68 }) + place(peanut(), 26, 14, { scale: 0.6 })) +
      stop(
        524,
        122,
        third,
        place(
          babyFace({
            skin: c.skins.honey,
            hair: c.hairs.brown,
            style: 'short',
            eye: 'happy',
            mouth: 'open',
            crumbs: true,
          }),
          0,
          4,
          { scale: 1.12 },
        ),
      )
    )
  },
})

export const whatsNew = {
  'whats-new-orvanta.png': path('First bites', 'Allergens', 'Eating along'),
  'whats-new-orvanta-es.png': path('Primeros bocados', 'Alérgenos', 'Comer juntos'),
}
