import { lazy } from 'react'

/** The HTML renderer is large; it loads with the first text that needs it. */
const load = () => import('./HtmlView')

export const HtmlView = lazy(async () => ({ default: (await load()).HtmlView }))
export const HtmlGroup = lazy(async () => ({ default: (await load()).HtmlGroup }))
