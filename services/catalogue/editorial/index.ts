import type { Catalogue, Embedded } from '../types'

export const articles: Catalogue['articles'] = []
export const guides: Catalogue['guides'] = []
export const topics: Catalogue['topics'] = []

export const editorialEmbedded: Embedded[] = []
export const quoteIds: string[] = []
export const dailyTips: Catalogue['dailyTips'] = []
export const readinessArticles: Catalogue['readinessArticles'] = {
  head_and_neck_control: [],
  sitting_ability: [],
  reaching_and_grabbing: [],
  interest_in_food: [],
  general: [],
}
export const siteSettings: Catalogue['siteSettings'] = {
  appTermOfUse: { en: '', es: '' },
  foodPreparationDisclaimer: { en: '', es: '' },
}
const noPicture = { id: '', path: '' }
export const referralPage: Catalogue['referralPage'] = {
  title: { en: '', es: '' },
  description: { en: '', es: '' },
  ctaShareLabel: { en: '', es: '' },
  ctaDismissLabel: { en: '', es: '' },
  labelToShare: { en: '', es: '' },
  image: noPicture,
}
export const searchTab: Catalogue['searchTab'] = {
  guides: [],
  courses: [],
  mealCategories: [],
  articles: [],
  ageImages: { '45': noPicture, '68': noPicture, '912': noPicture, '12': noPicture },
}
export { chapters } from './chapters'
export { library } from './library'
export { skills } from './skills'
export { editorialVideos } from './videos'
