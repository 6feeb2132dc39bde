import { expert } from '../elements/experts.mjs'
import { place } from '../elements/shapes.mjs'

/** Shown round, on the screen's own grey. */
const portrait = (name, y, scale, look) => ({
  width: 88,
  height: 88,
  draw: () => place(expert(name, look), 44, y, { scale }),
})

export const portraits = {
  'onboarding-v3/lumi-profile.png': portrait('lumi', 40, 0.65),
  'onboarding-v3/brenna-profile.png': portrait('brenna', 41, 0.63),
  'onboarding-v3/dr-q-profile.png': portrait('drq', 47, 0.61, { mouth: 'smile' }),
  'onboarding-v3/perrin-profile.png': portrait('perrin', 40, 0.65),
  'onboarding-v3/pellam-profile.png': portrait('pellam', 42, 0.65, { mouth: 'smile' }),
}
