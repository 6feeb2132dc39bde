/*
 * Builds three small emblems from faces, a heart and a teddy. `square` gives each the same 100 by
 * 100 frame around a function that draws it on demand, and the parts inside are joined from back
 * to front.
 */
import * as c from '../elements/palette.mjs'
import { adultFace, babyFace } from '../elements/people.mjs'
import { fill, place } from '../elements/shapes.mjs'
import { heart, teddy } from '../elements/things.mjs'

// Shown in a circle with room around them.
const square = (draw) => ({ width: 100, height: 100, draw })

/**
 * The tear is added after the face so that it lies on the cheek. Its tip at y -8 lands at 73 - 8 ×
 * 0.85 = 66.2.
 */
export const migration = {
  'migration-experience/love.png': square(
    () =>
      place(adultFace({ skin: c.skins.amber, hair: c.hairs.black, style: 'bun', eye: 'happy' }), 34, 53, {
        scale: 0.8,
        turn: 6,
      }) +
      place(babyFace({ skin: c.skins.amber, hair: c.hairs.brown, style: 'curl', eye: 'happy' }), 72, 74, {
        scale: 0.58,
        turn: -8,
      }) +
      place(heart(), 80, 26, { scale: 0.26, turn: 12 }),
  ),
  'migration-experience/sad.png': square(
    () =>
      place(babyFace({ skin: c.skins.honey, hair: c.hairs.brown, style: 'curl', mouth: 'sad' }), 50, 56, {
        scale: 1.04,
      }) + place(fill('M0-8C4-2 6 1 6 4A6 6 0 0 1-6 4C-6 1-4-2 0-8Z', c.sea.base), 69, 73, { scale: 0.85 }),
  ),
  'migration-experience/teddybear.png': square(() => place(teddy(), 50, 56, { scale: 1.26 })),
}
