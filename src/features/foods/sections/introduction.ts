import { translate } from '@/i18n'
import type { FoodDetails, HtmlSection } from '@/model/records'

const nutritionHeading = (): HtmlSection => ({
  title: `<h2 style="margin-bottom: 0; font-size: 22px;">${translate('food.nutritionTips')}</h2>`,
})

/** What a food's page begins with. A food that is suited to every age says only what it is good for. */
export const introductionOf = ({ when, foodIntro, healthy }: FoodDetails): HtmlSection[] =>
  when.length > 0 ? [...when, ...foodIntro, nutritionHeading(), ...healthy] : [...foodIntro, ...healthy]

/** Who has checked the advice on choking and allergens. */
export const cleanReviewedBy = ({ content }: FoodDetails['reviewedBy']): HtmlSection[] =>
  content ? [{ title: 'Reviewed By', content: content.replaceAll('\r\n\r', '\r') }] : []
