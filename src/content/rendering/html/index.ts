export { createHtmlString, type HtmlString } from './createHtmlString'
export type { LinkHandler } from './HtmlView'
export { type HtmlLook, type TextType, types } from './look'
export { HtmlView, prepareHtml, SharedHtml } from './views'
