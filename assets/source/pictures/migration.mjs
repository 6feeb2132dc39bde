import * as c from '../elements/palette.mjs'
import { adultFace, babyFace } from '../elements/people.mjs'
import { fill, place } from '../elements/shapes.mjs'
import { heart, teddy } from '../elements/things.mjs'

// Shown in a circle, so the corners stay empty.
const round = (draw) => ({ width: 130, height: 130, draw })

export const migration = {
  'migration-experience/love.png': round(
    () =>
      place(adultFace({ skin: c.skins.amber, hair: c.hairs.black, style: 'bun', eye: 'happy' }), 50, 64, { scale: 0.72, turn: 8 }) +
      place(babyFace({ skin: c.skins.amber, hair: c.hairs.black, style: 'short', eye: 'happy' }), 84, 80, { scale: 0.52, turn: -8 }) +
      place(heart(), 91, 36, { scale: 0.2, turn: 12 }),
  ),
  'migration-experience/sad.png': round(
    () =>
      place(babyFace({ skin: c.skins.honey, hair: c.hairs.brown, style: 'curl', mouth: 'sad' }), 65, 69, { scale: 0.92 }) +
      fill('M82 82C86 88 88 91 88 94A6 6 0 0 1 76 94C76 91 78 88 82 82Z', c.sea.base) +
      fill('M80 92a3 3 0 0 0 2 4', c.sea.light),
  ),
  'migration-experience/teddybear.png': round(() => place(teddy(), 65, 69, { scale: 1.04 })),
}
