import { cream } from '../elements/palette.mjs'
import { fill, place } from '../elements/shapes.mjs'
import { mark } from '../elements/things.mjs'

const sprout = (scale) => place(mark(), 256, 250, { scale })

export const app = {
  'app/icon.png': { width: 512, height: 512, scale: 2, draw: () => fill('M0 0H512V512H0Z', cream.base) + sprout(3.9) },
  /** Android cuts its own outline: everything stays within the middle two thirds. */
  'app/icon-foreground.png': { width: 512, height: 512, scale: 2, draw: () => sprout(2.7) },
  'app/splash.png': { width: 512, height: 512, scale: 2, draw: () => sprout(4.6) },
}
