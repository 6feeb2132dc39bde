import { type Food, GROUPS, type Localized } from '../types'
import type { Facts, Pair } from './facts'

export const both = ([en, es]: Pair): Localized => ({ en, es })

const slugOf = (title: string) => title.toLowerCase().split(/\s+/).join('-')

export const buildFood = (name: string, facts: Facts, position: number): Food => ({
  id: `food-${name}`,
  title: both(facts.title),
  slug: slugOf(facts.title[0]),
  types: [`type-${facts.type}`],
  allergenFree: allergenFree(facts),
  nutritionRating: facts.rating,
  eaterExperience: facts.from,
  prepTime: facts.minutes,
  poopFriendly: facts.poop ?? false,
  ironRich: facts.iron ?? false,
  excludeFromFeatured: facts.highRisk,
  highRisk: facts.highRisk,
  rank: facts.rank,
  // Spread over the last two years, so that "newest first" is an order of its own.
  createdDaysAgo: 3 + ((position * 271) % 730),
  picture: facts.noPicture
    ? null
    : {
        id: `image-food-${name}`,
        path: `/foods/${name}.png`,
        title: both(facts.title),
        drawing: { icons: facts.icons, ground: facts.ground, layout: facts.icons.length > 1 ? 'pair' : 'single' },
      },
  sections: [],
})

const allergenFree = ({ allergenFree, contains = [] }: Facts) => {
  if (allergenFree === 'unknown') return undefined
  return allergenFree === 'none listed' ? [] : GROUPS.filter((group) => !contains.includes(group))
}
