import { whenNeeded } from '../whenNeeded'

const load = () => import('./HtmlView')

/** Draws HTML as native views; its renderer is large and loads with the first text. */
export const HtmlView = whenNeeded(async () => (await load()).HtmlView)

/** Put around several texts of one look, it saves their preparation. */
export const SharedHtml = whenNeeded(async () => (await load()).SharedHtml)
