export { createHtmlString, type HtmlString } from './createHtmlString'
export type { LinkHandler } from './HtmlView'
export { type HtmlLook, types } from './look'
export { HtmlView, prepareHtml, SharedHtml } from './views'
