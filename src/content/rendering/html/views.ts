import type { ReactNode } from 'react'
import { whenNeeded } from '@/ui/loading/whenNeeded'

const load = () => import('./HtmlView')

/** Draws HTML as native views; its renderer is large and loads with the first text. */
export const HtmlView = whenNeeded(async () => (await load()).HtmlView)

/** Put around several texts of one look, it saves their preparation. */
export const SharedHtml = whenNeeded(async () => (await load()).SharedHtml)

const prepare = () => Promise.all([HtmlView.prepare(), SharedHtml.prepare()])

/** Put around texts and what stands below them, it draws all of it together: a text that comes late would move the rest. */
export const WithHtml = whenNeeded(async () => {
  await prepare()
  return ({ children }: { children: ReactNode }) => children
})

/** Loads the renderer for a page that is about to need it, while its texts are still on the way. */
export const prepareHtml = (): void => {
  // The first text asks again and reports what went wrong.
  prepare().catch(() => {})
}
