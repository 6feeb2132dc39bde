/*
 * Gathers the editorial content behind a single import path; the quotes are the exception and
 * leave here only as their ids.
 */
import { quotes } from './quotes'

export { articles } from './articles'
export { chapters } from './chapters'
export { dailyTips } from './daily-tips'
export { editorialEmbedded } from './embedded'
export { guides } from './guides'
export { library } from './library'
export { readinessArticles, referralPage, searchTab, siteSettings } from './site'
export { skills } from './skills'
export { topics } from './topics'
export { editorialVideos } from './videos'
export const quoteIds = quotes.map(({ id }) => id)
