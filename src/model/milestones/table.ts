/** The food types that badges name. */
export const FOOD_TYPE_MAPPING = {
  legume: 'legume',
  fruit: 'fruit',
  grain: 'grain',
  meat: 'meat',
  herb: 'herb',
  condiment: 'condiment',
  oil: 'oil',
  vegetable: 'vegetable',
  fungi: 'fungi',
  spice: 'spice',
} as const

export type MilestoneFoodType = keyof typeof FOOD_TYPE_MAPPING

/** What each food type of the food database stands for. */
export const API_TO_INTERNAL_FOOD_TYPE_MAPPING: { readonly [type: string]: readonly MilestoneFoodType[] | undefined } =
  {
    Fruit: ['fruit'],
    Vegetable: ['vegetable'],
    Legume: ['legume'],
    Oil: ['oil'],
    'Herb/Spice': ['herb', 'spice', 'condiment'],
    Grain: ['grain'],
    Meat: ['meat'],
    Fungi: ['fungi'],
  }

/** Any of these earns the badge "spices". */
export const SPICE_RELATED_TYPES: readonly MilestoneFoodType[] = ['herb', 'spice', 'condiment', 'oil']

export const NAMED_FOOD_TYPES = ['legume', 'fruit', 'grain', 'meat', 'spices', 'vegetable', 'fungi'] as const

/** A food type with a badge of its own. */
export type NamedFoodType = (typeof NAMED_FOOD_TYPES)[number]

/** How many of each earn a badge. */
export const THRESHOLDS = {
  allergens: [1, 5, 11],
  foods: [1, 10, 25, 50, 75, 100],
  foodTypes: [1, 5, 10],
} as const

/** The food groups of the database end below this: a higher count comes from somewhere else. */
const ALL_GROUPS = 9

export const earnsBadge = (kind: keyof typeof THRESHOLDS, count: number): boolean =>
  THRESHOLDS[kind].some((threshold) => threshold === count) && !(kind === 'allergens' && count >= ALL_GROUPS)

/** Whether one of the food database's types belongs to a named badge. */
export const isOfNamedType = (type: string, named: NamedFoodType): boolean =>
  Boolean(
    API_TO_INTERNAL_FOOD_TYPE_MAPPING[type]?.some((inner) =>
      named === 'spices' ? SPICE_RELATED_TYPES.includes(inner) : inner === named,
    ),
  )
