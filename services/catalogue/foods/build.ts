/*
 * Turns the facts, drawing and page text of one food into the full record that the catalogue
 * shows. Facts feed the lists and filters, the page feeds the preparation, recipe and sections,
 * and the drawing supplies the icons for each picture. Small helpers turn language pairs into
 * localized objects and let missing optional texts stay undefined. The builder reads constants
 * defined further down, so it can only be called once this module has finished loading.
 */
import { underBadges } from '../pictures'
import { type Food, type FoodSection, GROUPS, type Localized, type Picture } from '../types'
import { allergyText } from './allergy'
import { drawings } from './drawings'
import type { Facts, FoodName, Months, Pair } from './facts'
import { otherNames } from './other-names'
import type { Page } from './page'
import { served } from './served'

export const both = ([en, es]: Pair): Localized => ({ en, es })
const maybe = (pair?: Pair) => pair && both(pair)

/**
 * The plus sign belongs to the headings of the age list. Ages from 36 months on are told in years.
 */
const ageTitles: Record<Months, Pair> = {
  6: ['6 months +', '6 meses +'],
  9: ['9 months +', '9 meses +'],
  12: ['12 months +', '12 meses +'],
  18: ['18 months +', '18 meses +'],
  24: ['24 months +', '24 meses +'],
  36: ['3 years +', '3 años +'],
  48: ['4 years +', '4 años +'],
}

/**
 * Takes the English title without its plus, so 9 gives "9 months" and 36 gives "3 years".
 */
const startingAge = (months: Months) => ageTitles[months][0].replace(' +', '')

/**
 * Undefined means that the food has no icon of its own for serving, and the caller then falls back
 * to the icons of the main drawing.
 */
const servedIcons = (name: FoodName) => (name in served ? [served[name as keyof typeof served]] : undefined)

/**
 * Made from the English title, not from the food's key, so the two may differ: "Flour tortilla"
 * gives "flour-tortilla" while its key is "tortilla". A run of spaces becomes a single hyphen.
 */
const slugOf = (title: string) => title.toLowerCase().split(/\s+/).join('-')

export const buildFood = (name: FoodName, facts: Facts, page: Page, position: number): Food => {
  const { title, contains = [] } = facts
  // The first entry of a drawing is its ground, shared by all pictures of the food; the rest are
  // icons.
  const [ground, ...icons] = drawings[name]
  const en = page.called ?? title[0].toLowerCase()
  // The suffix keeps the ids and paths of one food's pictures apart: none for the main one, then
  // "-served", "-recipe", and "-1", "-2" and so on for the step pictures.
  const picture = (suffix: string, drawn: string[], caption?: Pair, layout?: 'plate'): Picture => ({
    id: `image-food-${name}${suffix}`,
    path: `/foods/${name}${suffix}.png`,
    title: both(title),
    caption: maybe(caption),
    drawing: { icons: drawn, ground, layout },
  })

  // Built once and used twice: lists keep this picture even when the page itself is told to go
  // without one.
  const listed = underBadges('food', picture('', icons))

  // The groups a food is free of are worked out by taking away those it contains, so a group
  // forgotten in the facts would be shown as absent. The age in days steps by 271 and wraps at
  // 730: positions 0, 1, 2 and 3 give 3, 274, 545 and 86. No two of 730 successive positions share
  // a value, as 271 and 730 have no common factor. Serving ages come out youngest first, because
  // whole-number keys are listed in rising order whatever order the page wrote them in.
  return {
    id: `food-${name}`,
    title: both(title),
    otherNames: otherNames[name],
    slug: slugOf(title[0]),
    types: [`type-${facts.type}`],
    allergenFree: facts.allergenFree === 'none listed' ? [] : GROUPS.filter((group) => !contains.includes(group)),
    nutritionRating: facts.rating,
    eaterExperience: startingAge(facts.from),
    prepTime: facts.minutes,
    poopFriendly: facts.poop ?? false,
    ironRich: facts.iron ?? false,
    // Shown to every family alike, so nothing that a baby may be allergic to or has yet to get to know.
    excludeFromFeatured: facts.highRisk || contains.length > 0 || name === 'coconut',
    highRisk: facts.highRisk,
    rank: facts.rank,
    // Spread over two years, so that "newest first" is an order of its own.
    createdDaysAgo: 3 + ((position * 271) % 730),
    listed,
    picture: page.withoutPicture ? null : listed,
    reviewedBy: page.reviewed && both(review),
    preparation: {
      title: { en: `How to serve ${en}`, es: 'Cómo servir este alimento' },
      picture: picture('-served', servedIcons(name) ?? icons, undefined, 'plate'),
      content: maybe(page.intro),
      tip: maybe(page.hint),
      ages: Object.entries(page.ages).map(([months, text]) => ({
        title: both(ageTitles[Number(months) as Months]),
        content: both(text),
      })),
      pictures: page.pictures?.map((one, index) => picture(`-${index + 1}`, one.icons, one.caption)),
      videos: page.preparationVideos,
    },
    recipe: page.recipe && {
      title: both(page.recipe.title),
      subtitle: maybe(page.recipe.subtitle),
      picture: page.recipe.icons && picture('-recipe', page.recipe.icons),
      info: maybe(page.recipe.info),
      yield: maybe(page.recipe.yield),
      cookingTime: maybe(page.recipe.cookingTime),
      ageSuggestion: maybe(page.recipe.ageSuggestion),
      ingredients: both(page.recipe.ingredients),
      directions: both(page.recipe.directions),
      flavorPairings: maybe(page.recipe.flavorPairings),
    },
    sections: sections(page, [`When can my baby have ${en}?`, '¿Desde qué edad se puede ofrecer?'], contains),
    tips: maybe(page.tips),
    hideRelatedCount: page.hideRelatedCount,
  }
}

const review: Pair = [
  'The Morsella editorial team. This page gives general advice; your pediatrician knows your baby.',
  'El equipo editorial de Morsella. Esta página da consejos generales; tu pediatra conoce a tu bebé.',
]

const sections = (page: Page, whenTitle: Pair, contains: Facts['contains'] = []): FoodSection[] => {
  const section = (kind: FoodSection['kind'], title: Pair, content: Pair): FoodSection => ({
    kind,
    title: both(title),
    content: both(content),
  })
  // The order here is the order of the sections in the record, with warnings ahead of everything.
  // Health, choking and allergen sections are there for every food; the others depend on the page.
  // Two different things are called contains: the argument is the list of allergen groups, while
  // the one on the page is a finished sentence that replaces the generated one. The videos section
  // carries ids only, without title or content.
  return [
    ...(page.warnings ?? []).map((text) => section('warning', ['Please note', 'Ten en cuenta'], text)),
    ...(page.when ? [section('when', whenTitle, page.when)] : []),
    section('healthy', ["What's in it for your baby?", '¿Qué aporta a tu bebé?'], page.healthy),
    section('hazard', ['Is there a choking risk?', '¿Hay riesgo de atragantamiento?'], page.hazard),
    section(
      'commonAllergen',
      ['Is it a common allergen?', '¿Es un alérgeno común?'],
      allergyText(contains, page.allergy, page.contains),
    ),
    ...(page.faq ?? []).map(({ question, answer }) => section('altText', question, answer)),
    ...(page.videos ? [{ kind: 'videos' as const, videos: page.videos }] : []),
  ]
}
