/*
 * Builds the skills of the learning path from short written entries and the recipes of the
 * catalogue. Each entry states its foods, its starting age and what completes it; `skill` then
 * works out the fitting meals, the allergen series and the message about the minimum. All this
 * happens once, when the module loads, so `recipes` and `series` must be filled by then. The order
 * of the entries counts, because the first skill is treated differently from the rest.
 */
import { recipes, series } from '../recipes'
import type { Localized, PathSkill } from '../types'

/**
 * What is written by hand: the omitted fields are worked out in `skill`, so they cannot drift from
 * the foods and numbers given here. `fromMonths` serves only to choose meals and is not passed on
 * to the finished skill.
 */
type Written = Omit<PathSkill, 'minimumFoodsMessage' | 'isOnlyAllergen' | 'recipes' | 'series'> & {
  /** The earliest age at which the skill is usually begun: no meal for older babies belongs to it. */
  fromMonths: 6 | 9 | 12
  /**
   * Left out means false.
   */
  isOnlyAllergen?: boolean
}

/**
 * Maps a starting age to the age labels of the meals that suit it, so a skill from 9 months also
 * takes meals marked '6 months +'. The labels are compared as whole strings with a recipe's `age`;
 * a recipe with any other label lands in no skill.
 */
const AGES = { 6: ['6 months +'], 9: ['6 months +', '9 months +'], 12: ['6 months +', '9 months +', '12 months +'] }

/**
 * The count comes from `minimumFoodsRequired`, so the message names the same number as the rule.
 */
const chooseAtLeast = (count: number): Localized => ({
  en: `Choose at least ${count} foods so that we can plan varied meals.`,
  es: `Elige al menos ${count} alimentos para que podamos planificar comidas variadas.`,
})

/**
 * Ids of the meals that belong to an allergen series. They are kept out of every skill's own
 * meals, so an allergen meal is reached through its series.
 */
const mealsOfSeries = new Set(series.flatMap((serie) => serie.recipes))

/**
 * A meal needs just one of the recommended foods, so it may turn up in several skills;
 * `similarFoods` do not count. With no recommended foods, as in the allergen skill, `some` never
 * matches and the meals stay empty.
 */
const skill = ({ fromMonths, isOnlyAllergen = false, ...written }: Written, index: number): PathSkill => ({
  ...written,
  isOnlyAllergen,
  minimumFoodsMessage: chooseAtLeast(written.minimumFoodsRequired),
  recipes: recipes
    .filter(
      ({ id, age, foods }) =>
        !mealsOfSeries.has(id) &&
        AGES[fromMonths].includes(age) &&
        foods.some((food) => written.recommendedFoods.includes(food)),
    )
    .map(({ id }) => id),
  // The first skill comes before any allergen; from then on every open allergen may be begun in any skill.
  series: index === 0 ? [] : series.map(({ id }) => id),
})

/**
 * The first two entries are written out; the others are rows of id, English title, Spanish title,
 * completion type, quantity, starting age and foods. `as const` keeps values such as 'foods' and 9
 * as literals, which `Written` demands. Mind the two numbers: 12, 9 means twelve to complete, from
 * 9 months, and swapped they would still compile. Foods are parted by single blanks and get their
 * prefix here: 'kale chia' becomes 'food-kale' and 'food-chia'.
 */
const written: Written[] = [
  {
    id: '4VlJDsj5kt1WIr88UMYGQX',
    title: { en: 'Tastara', es: 'Tastara' },
    shortDescription: { en: '', es: '' },
    texts: {},
    fromMonths: 6,
    completionType: 'foods',
    completionQuantity: 10,
    minimumFoodsRequired: 3,
    recommendedFoods: [
      'food-avocado',
      'food-sweet-potato',
      'food-banana',
      'food-broccoli',
      'food-pear',
      'food-beef',
      'food-carrot',
      'food-pumpkin',
      'food-mango',
      'food-zucchini',
    ],
    similarFoods: ['food-apple', 'food-cauliflower', 'food-peach', 'food-papaya', 'food-chicken', 'food-potato'],
  },
  {
    id: '6qu0DvqRFfVXDzrx5ZKOwK',
    title: { en: 'Introducing Allergens', es: 'Introducción de alérgenos' },
    shortDescription: { en: '', es: '' },
    texts: { successTitle: { en: '[[name]] knows [[allergen]]', es: '[[name]] ya conoce [[allergen]]' } },
    fromMonths: 6,
    isOnlyAllergen: true,
    completionType: 'series',
    completionQuantity: 1,
    minimumFoodsRequired: 1,
    recommendedFoods: [],
    similarFoods: [],
  },
  ...(
    [
      [
        'gK9kOOzDr5zYJ16M2L6op',
        'Big Bites 1.0',
        'Bocados grandes 1.0',
        'foods',
        8,
        6,
        'asparagus green-bean melon turkey cauliflower papaya potato pork',
      ],
      [
        '5SmULeQ7gygnFwKKQMhg2G',
        'Iron Boost 1.0',
        'Más hierro 1.0',
        'foods',
        8,
        6,
        'lentil chicken chickpea black-bean spinach lamb quinoa white-bean',
      ],
      [
        '6zlvdt5rxsup0tCkjfKz3l',
        'Scoop & Dip 1.0',
        'Cuchara y dip 1.0',
        'recipes',
        5,
        6,
        'apple plum rice beet eggplant coconut',
      ],
      [
        '0zETQoQrmbrv9ntzRBCS2',
        'Little Bites 1.0',
        'Bocaditos 1.0',
        'foods',
        8,
        9,
        'pea blueberry corn strawberry raspberry kiwi peach tomato',
      ],
      [
        '7Dt20VF5nKioIAbNqAFcl',
        'Bold Flavors 1.0',
        'Sabores intensos 1.0',
        'foods',
        8,
        9,
        'garlic onion basil cinnamon ginger cilantro lemon mushroom',
      ],
      [
        '4Yqio8OWxL7LChOBt7SHH2',
        'Big Bites 2.0',
        'Bocados grandes 2.0',
        'foods',
        8,
        9,
        'bell-pepper cucumber pineapple watermelon orange corn parsnip apple',
      ],
      ['1gLfLjsebmK0IymO03IxdP', 'Iron Boost 2.0', 'Más hierro 2.0', 'mixed', 10, 9, 'kale chia beet fig beef lentil'],
      [
        '2rnM6A03m3tndobbYyOP9O',
        'Scoop & Dip 2.0',
        'Cuchara y dip 2.0',
        'ingredients',
        12,
        9,
        'chickpea white-bean flaxseed mandarin spinach raspberry',
      ],
      [
        'HfXyALJpnVVqKAuGwEhLR',
        'Little Bites 2.0',
        'Bocaditos 2.0',
        'foods',
        8,
        12,
        'grape cherry mandarin cabbage pea black-bean quinoa blueberry',
      ],
      [
        '3949O2KUWOxDlmE9ARC1Br',
        'Bold Flavors 2.0',
        'Sabores intensos 2.0',
        'foods',
        6,
        12,
        'shiitake turnip fig date lemon ginger',
      ],
      [
        '3c6ymSEI731tRQvoi1nuM',
        'Family Table',
        'A la mesa en familia',
        'foods',
        10,
        12,
        'rice chicken tomato onion potato carrot beef corn mushroom olive-oil',
      ],
    ] as const
  ).map(
    ([id, en, es, completionType, completionQuantity, fromMonths, foods]): Written => ({
      id,
      title: { en, es },
      shortDescription: { en: '', es: '' },
      texts: {},
      fromMonths,
      completionType,
      completionQuantity,
      minimumFoodsRequired: 3,
      recommendedFoods: foods.split(' ').map((food) => `food-${food}`),
      similarFoods: [],
    }),
  ),
]

/**
 * `map` hands the position on as `index`, so whichever entry stands first gets no series. Put a
 * new skill after it unless that is meant.
 */
export const skills: PathSkill[] = written.map(skill)
