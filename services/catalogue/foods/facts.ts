/*
 * Keeps the short facts of every food: names, starting age, allergens, rating, time and a few
 * flags. Foods are written in one table per type, and a helper stamps the type on each entry so
 * that no entry has to repeat it. The tables are then merged into one object, whose keys become
 * the type of valid food names. That chain is what lets the compiler check names elsewhere, so a
 * food is added by writing an entry in its table. Building a full record from an entry happens in
 * the builder, which also fills in defaults for flags left out here.
 */
import type { Group } from '../types'

/**
 * English always comes first. Both halves are plain strings, so the compiler cannot notice a pair
 * written the wrong way round.
 */
export type Pair = readonly [en: string, es: string]

/** What lists, filters and search know of a food. */
export type Facts = {
  /**
   * The English half does more than show a name: the slug is made from it, and in small letters it
   * completes headings such as "How to serve banana", unless the page gives another wording.
   * Renaming a food therefore changes its slug too.
   */
  title: Pair
  /**
   * The builder puts "type-" in front of this, and the result has to be the id of a known food
   * type; the tests check that.
   */
  type: string
  /** Starting age in months. */
  from: Months
  /**
   * Allergen groups in the food. They decide the wording of the allergen section, are taken out of
   * the groups the food counts as free of, and keep it from being featured. Left out, it means no
   * group at all, and the food is then listed as free of every one.
   */
  contains?: Group[]
  /**
   * For a food with no allergen group to name that still must not be listed as free of any. Cured
   * ham uses it: its list of absent groups comes out empty, while its allergen text is the one for
   * foods without groups.
   */
  allergenFree?: 'none listed'
  /**
   * Values in these tables run from 0 to 5. Honey has 0, which is a real rating, so a test for a
   * missing rating must not treat 0 as absent.
   */
  rating: number
  minutes: number
  /**
   * Not unique: strawberry and peanut both have 95, and beet and mushroom both have 46. Sorting by
   * rank alone leaves the order of such foods to the sort or to what it was given.
   */
  rank: number
  /**
   * The flags can only be true or left out. The builder turns a missing iron or poop flag into
   * false, but passes a missing high-risk flag on as undefined.
   */
  iron?: true
  poop?: true
  /**
   * Also keeps the food from being featured, even when it contains no allergen group, as with
   * popcorn and honey.
   */
  highRisk?: true
}
/**
 * A closed set, because each value needs a title in the builder. A new age added here does not
 * compile until that title exists.
 */
export type Months = 6 | 9 | 12 | 18 | 24 | 36 | 48

/**
 * The entries are typed without a type field, so a table cannot set one by hand. Name is inferred
 * from the keys as written, which keeps "banana" a known name and not just any string.
 */
const ofType = <Name extends string>(type: string, entries: Record<Name, Omit<Facts, 'type'>>) => {
  // The type is written after the entry's own fields and so would win over any field of the same
  // name. Each entry is copied, not changed.
  const typed = Object.entries<Omit<Facts, 'type'>>(entries).map(([name, entry]) => [name, { ...entry, type }])
  // Rebuilding an object from a list of entries forgets which keys it had, so the cast gives the
  // names back. It holds because the keys pass through the mapping unchanged.
  return Object.fromEntries(typed) as Record<Name, Facts>
}

/**
 * Grape and raisin are the high-risk ones here. Coconut has no allergen group, yet the builder
 * keeps it from being featured by comparing this very key, so renaming the key would quietly bring
 * it back among the featured foods.
 */
const fruit = ofType('fruit', {
  banana: { title: ['Banana', 'Plátano'], from: 6, rating: 4, minutes: 2, rank: 100 },
  avocado: { title: ['Avocado', 'Aguacate'], from: 6, rating: 5, minutes: 3, rank: 99, poop: true },
  apple: { title: ['Apple', 'Manzana'], from: 6, rating: 4, minutes: 15, rank: 90 },
  pear: { title: ['Pear', 'Pera'], from: 6, rating: 4, minutes: 10, rank: 84, poop: true },
  peach: { title: ['Peach', 'Durazno'], from: 6, rating: 4, minutes: 5, rank: 70, poop: true },
  mango: { title: ['Mango', 'Mango'], from: 6, rating: 4, minutes: 5, rank: 83, poop: true },
  strawberry: { title: ['Strawberry', 'Fresa'], from: 6, rating: 5, minutes: 3, rank: 95, poop: true },
  blueberry: { title: ['Blueberry', 'Arándano'], from: 6, rating: 5, minutes: 3, rank: 88 },
  raspberry: { title: ['Raspberry', 'Frambuesa'], from: 6, rating: 5, minutes: 2, rank: 72, poop: true },
  kiwi: { title: ['Kiwi', 'Kiwi'], from: 6, rating: 5, minutes: 4, rank: 74, poop: true },
  pineapple: { title: ['Pineapple', 'Piña'], from: 6, rating: 4, minutes: 8, rank: 58 },
  watermelon: { title: ['Watermelon', 'Sandía'], from: 6, rating: 3, minutes: 5, rank: 73 },
  melon: { title: ['Melon', 'Melón'], from: 6, rating: 4, minutes: 5, rank: 50 },
  grape: { title: ['Grape', 'Uva'], from: 9, rating: 3, minutes: 5, rank: 66, highRisk: true },
  orange: { title: ['Orange', 'Naranja'], from: 6, rating: 4, minutes: 5, rank: 65 },
  mandarin: { title: ['Mandarin', 'Mandarina'], from: 6, rating: 4, minutes: 4, rank: 47 },
  cherry: { title: ['Cherry', 'Cereza'], from: 9, rating: 4, minutes: 6, rank: 48 },
  plum: { title: ['Plum', 'Ciruela'], from: 6, rating: 4, minutes: 5, rank: 49, poop: true },
  papaya: { title: ['Papaya', 'Papaya'], from: 6, rating: 5, minutes: 5, rank: 52, poop: true },
  coconut: { title: ['Coconut', 'Coco'], from: 6, rating: 3, minutes: 5, rank: 55 },
  lemon: { title: ['Lemon', 'Limón'], from: 6, rating: 3, minutes: 2, rank: 40 },
  fig: { title: ['Fig', 'Higo'], from: 6, rating: 4, minutes: 4, rank: 38, poop: true },
  date: { title: ['Date', 'Dátil'], from: 12, rating: 3, minutes: 10, rank: 39, poop: true },
  raisin: { title: ['Raisin', 'Pasa'], from: 18, rating: 2, minutes: 10, rank: 30, highRisk: true },
  tomato: { title: ['Tomato', 'Tomate'], from: 6, rating: 4, minutes: 5, rank: 78 },
})

/**
 * Every entry starts at 6 months and has no allergen group, so all of them count as free of every
 * group and can be featured. Keys with a hyphen need quotes and go into ids as they are, as in
 * "food-sweet-potato".
 */
const vegetable = ofType('vegetable', {
  carrot: { title: ['Carrot', 'Zanahoria'], from: 6, rating: 5, minutes: 20, rank: 94 },
  broccoli: { title: ['Broccoli', 'Brócoli'], from: 6, rating: 5, minutes: 10, rank: 96 },
  cauliflower: { title: ['Cauliflower', 'Coliflor'], from: 6, rating: 5, minutes: 12, rank: 64 },
  'sweet-potato': { title: ['Sweet potato', 'Batata'], from: 6, rating: 5, minutes: 30, rank: 98, poop: true },
  potato: { title: ['Potato', 'Papa'], from: 6, rating: 3, minutes: 25, rank: 77 },
  pumpkin: { title: ['Pumpkin', 'Calabaza'], from: 6, rating: 5, minutes: 30, rank: 69 },
  zucchini: { title: ['Zucchini', 'Calabacín'], from: 6, rating: 4, minutes: 10, rank: 68 },
  cucumber: { title: ['Cucumber', 'Pepino'], from: 6, rating: 3, minutes: 3, rank: 71 },
  'bell-pepper': { title: ['Bell pepper', 'Pimiento'], from: 6, rating: 4, minutes: 15, rank: 61 },
  spinach: { title: ['Spinach', 'Espinaca'], from: 6, rating: 5, minutes: 6, rank: 75, iron: true },
  'green-bean': { title: ['Green bean', 'Ejote'], from: 6, rating: 4, minutes: 12, rank: 63 },
  pea: { title: ['Pea', 'Guisante'], from: 6, rating: 4, minutes: 8, rank: 76, poop: true },
  corn: { title: ['Corn', 'Maíz'], from: 6, rating: 3, minutes: 12, rank: 62 },
  beet: { title: ['Beet', 'Remolacha'], from: 6, rating: 4, minutes: 45, rank: 46 },
  eggplant: { title: ['Eggplant', 'Berenjena'], from: 6, rating: 3, minutes: 25, rank: 45 },
  asparagus: { title: ['Asparagus', 'Espárrago'], from: 6, rating: 4, minutes: 10, rank: 44 },
  onion: { title: ['Onion', 'Cebolla'], from: 6, rating: 3, minutes: 15, rank: 42 },
  garlic: { title: ['Garlic', 'Ajo'], from: 6, rating: 3, minutes: 5, rank: 41 },
  cabbage: { title: ['Cabbage', 'Repollo'], from: 6, rating: 4, minutes: 15, rank: 36 },
  kale: { title: ['Kale', 'Col rizada'], from: 6, rating: 5, minutes: 10, rank: 43 },
  parsnip: { title: ['Parsnip', 'Chirivía'], from: 6, rating: 4, minutes: 20, rank: 22 },
  turnip: { title: ['Turnip', 'Nabo'], from: 6, rating: 3, minutes: 20, rank: 20 },
})

/**
 * All of these are marked as rich in iron. Tofu and edamame contain soy, which is enough to keep
 * them from being featured while the other four can be.
 */
const legume = ofType('legume', {
  lentil: { title: ['Lentil', 'Lenteja'], from: 6, rating: 5, minutes: 25, rank: 82, iron: true, poop: true },
  chickpea: { title: ['Chickpea', 'Garbanzo'], from: 6, rating: 5, minutes: 10, rank: 81, iron: true, poop: true },
  'black-bean': {
    title: ['Black bean', 'Frijol negro'],
    from: 6,
    rating: 5,
    minutes: 10,
    rank: 67,
    iron: true,
    poop: true,
  },
  'white-bean': {
    title: ['White bean', 'Frijol blanco'],
    from: 6,
    rating: 5,
    minutes: 10,
    rank: 54,
    iron: true,
    poop: true,
  },
  tofu: { title: ['Tofu', 'Tofu'], from: 6, contains: ['soy'], rating: 5, minutes: 5, rank: 80, iron: true },
  edamame: {
    title: ['Edamame', 'Edamame'],
    from: 6,
    contains: ['soy'],
    rating: 5,
    minutes: 8,
    rank: 53,
    iron: true,
    poop: true,
  },
})

const oil = ofType('oil', {
  'olive-oil': { title: ['Olive oil', 'Aceite de oliva'], from: 6, rating: 4, minutes: 1, rank: 51, poop: true },
  'coconut-oil': { title: ['Coconut oil', 'Aceite de coco'], from: 6, rating: 2, minutes: 1, rank: 28 },
})

/**
 * The text given as the type has a hyphen, unlike the name of the constant. It is the text that
 * has to match the slug in the list of food types.
 */
const herbSpice = ofType('herb-spice', {
  basil: { title: ['Basil', 'Albahaca'], from: 6, rating: 4, minutes: 2, rank: 34 },
  cinnamon: { title: ['Cinnamon', 'Canela'], from: 6, rating: 3, minutes: 1, rank: 57 },
  cilantro: { title: ['Cilantro', 'Cilantro'], from: 6, rating: 4, minutes: 2, rank: 33 },
  ginger: { title: ['Ginger', 'Jengibre'], from: 6, rating: 3, minutes: 3, rank: 32 },
})

/**
 * Wheat foods and barley share the gluten group, whose name in the allergen text is "wheat". The
 * noodles name three groups, and the sentence lists them in the order written here, so reordering
 * them changes the text. Popcorn has the latest starting age, 48 months, shown as "4 years".
 */
const grain = ofType('grain', {
  oat: { title: ['Oat', 'Avena'], from: 6, rating: 5, minutes: 8, rank: 93, iron: true, poop: true },
  rice: { title: ['Rice', 'Arroz'], from: 6, rating: 3, minutes: 20, rank: 79 },
  quinoa: { title: ['Quinoa', 'Quinoa'], from: 6, rating: 5, minutes: 20, rank: 59, iron: true },
  bread: { title: ['Bread', 'Pan'], from: 6, contains: ['gluten'], rating: 3, minutes: 3, rank: 85 },
  pasta: { title: ['Pasta', 'Pasta'], from: 6, contains: ['gluten'], rating: 3, minutes: 12, rank: 86 },
  couscous: { title: ['Couscous', 'Cuscús'], from: 6, contains: ['gluten'], rating: 3, minutes: 8, rank: 37 },
  tortilla: {
    title: ['Flour tortilla', 'Tortilla de trigo'],
    from: 9,
    contains: ['gluten'],
    rating: 2,
    minutes: 4,
    rank: 35,
  },
  barley: {
    title: ['Barley', 'Cebada'],
    from: 6,
    contains: ['gluten'],
    rating: 4,
    minutes: 35,
    rank: 21,
    iron: true,
    poop: true,
  },
  popcorn: { title: ['Popcorn', 'Palomitas de maíz'], from: 48, rating: 1, minutes: 5, rank: 26, highRisk: true },
  'soy-egg-noodles': {
    title: ['Soy and egg noodles', 'Fideos de soya y huevo'],
    from: 9,
    contains: ['soy', 'egg', 'gluten'],
    rating: 3,
    minutes: 10,
    rank: 24,
  },
})

/**
 * None of these name an allergen group, so apart from the ham they count as free of every group.
 * The ham's 36 months become "3 years" in the record.
 */
const meat = ofType('meat', {
  chicken: { title: ['Chicken', 'Pollo'], from: 6, rating: 5, minutes: 25, rank: 91, iron: true },
  beef: { title: ['Beef', 'Carne de res'], from: 6, rating: 5, minutes: 30, rank: 87, iron: true },
  pork: { title: ['Pork', 'Cerdo'], from: 6, rating: 4, minutes: 30, rank: 56, iron: true },
  turkey: { title: ['Turkey', 'Pavo'], from: 6, rating: 5, minutes: 25, rank: 60, iron: true },
  lamb: { title: ['Lamb', 'Cordero'], from: 6, rating: 5, minutes: 35, rank: 31, iron: true },
  'beef-liver': { title: ['Beef liver', 'Hígado de res'], from: 6, rating: 4, minutes: 10, rank: 23, iron: true },
  'cured-ham': {
    title: ['Cured ham', 'Jamón curado'],
    from: 36,
    allergenFree: 'none listed',
    rating: 1,
    minutes: 2,
    rank: 18,
    highRisk: true,
  },
})

const fungi = ofType('fungi', {
  mushroom: { title: ['Mushroom', 'Champiñón'], from: 6, rating: 4, minutes: 10, rank: 46 },
  shiitake: { title: ['Shiitake', 'Shiitake'], from: 9, rating: 4, minutes: 15, rank: 17 },
})

/**
 * Each entry has to repeat the dairy group: the table's type only sorts the food and adds no
 * allergen by itself. An entry without it would be listed as free of dairy.
 */
const dairy = ofType('dairy', {
  yogurt: { title: ['Yogurt', 'Yogur'], from: 6, contains: ['dairy'], rating: 5, minutes: 1, rank: 92 },
  cheddar: { title: ['Cheddar', 'Queso cheddar'], from: 6, contains: ['dairy'], rating: 3, minutes: 2, rank: 55 },
  ricotta: { title: ['Ricotta', 'Requesón'], from: 6, contains: ['dairy'], rating: 4, minutes: 1, rank: 51 },
  butter: { title: ['Butter', 'Mantequilla'], from: 6, contains: ['dairy'], rating: 2, minutes: 1, rank: 40 },
  kefir: { title: ['Kefir', 'Kéfir'], from: 6, contains: ['dairy'], rating: 5, minutes: 1, rank: 29, poop: true },
  mozzarella: { title: ['Mozzarella', 'Mozzarella'], from: 6, contains: ['dairy'], rating: 4, minutes: 2, rank: 50 },
})

/**
 * Fish and shellfish are separate groups. Salmon is therefore still listed as free of shellfish,
 * and shrimp as free of fish.
 */
const seafood = ofType('seafood', {
  salmon: { title: ['Salmon', 'Salmón'], from: 6, contains: ['fish'], rating: 5, minutes: 15, rank: 89 },
  cod: { title: ['Cod', 'Bacalao fresco'], from: 6, contains: ['fish'], rating: 4, minutes: 12, rank: 53 },
  sardine: { title: ['Sardine', 'Sardina'], from: 6, contains: ['fish'], rating: 5, minutes: 5, rank: 47, iron: true },
  tuna: { title: ['Tuna', 'Atún'], from: 12, contains: ['fish'], rating: 3, minutes: 5, rank: 45 },
  shrimp: { title: ['Shrimp', 'Camarón'], from: 9, contains: ['shellfish'], rating: 4, minutes: 10, rank: 57 },
  crab: { title: ['Crab', 'Cangrejo'], from: 9, contains: ['shellfish'], rating: 4, minutes: 15, rank: 27 },
})

/**
 * The word egg is used here for the table, the type, a food and an allergen group. They stay apart
 * in the record because ids carry a prefix: "food-egg" and "type-egg".
 */
const egg = ofType('egg', {
  egg: { title: ['Egg', 'Huevo'], from: 6, contains: ['egg'], rating: 5, minutes: 10, rank: 97, iron: true },
  'quail-egg': {
    title: ['Quail  egg', 'Huevo de codorniz'],
    from: 9,
    contains: ['egg'],
    rating: 5,
    minutes: 6,
    rank: 25,
    iron: true,
  },
})

/**
 * Peanut is a group apart from the tree nuts, and mixed nuts name both. The tests ask for a
 * warning on the page of every food here that is not free of both groups, and for a serving
 * picture unlike the main one for the whole type, seeds included. A new entry thus needs a serving
 * icon and, if it holds nuts or peanuts, a warning.
 */
const nutsAndSeeds = ofType('nuts-and-seeds', {
  almond: { title: ['Almond', 'Almendra'], from: 6, contains: ['nut'], rating: 4, minutes: 2, rank: 74 },
  cashew: { title: ['Cashew', 'Anacardo'], from: 6, contains: ['nut'], rating: 4, minutes: 2, rank: 66 },
  walnut: { title: ['Walnut', 'Nuez de nogal'], from: 6, contains: ['nut'], rating: 5, minutes: 2, rank: 65 },
  pecan: { title: ['Pecan', 'Nuez pecana'], from: 6, contains: ['nut'], rating: 4, minutes: 2, rank: 49 },
  hazelnut: { title: ['Hazelnut', 'Avellana'], from: 6, contains: ['nut'], rating: 4, minutes: 2, rank: 52 },
  pistachio: { title: ['Pistachio', 'Pistacho'], from: 6, contains: ['nut'], rating: 4, minutes: 2, rank: 54 },
  'mixed-nuts': {
    title: ['Mixed nuts', 'Frutos secos variados'],
    from: 48,
    contains: ['nut', 'peanut'],
    rating: 3,
    minutes: 1,
    rank: 19,
    highRisk: true,
  },
  peanut: { title: ['Peanut', 'Maní'], from: 6, contains: ['peanut'], rating: 4, minutes: 2, rank: 95 },
  sesame: { title: ['Sesame', 'Sésamo'], from: 6, contains: ['sesame'], rating: 4, minutes: 1, rank: 68 },
  chia: { title: ['Chia', 'Chía'], from: 6, rating: 5, minutes: 15, rank: 59, poop: true },
  flaxseed: { title: ['Flaxseed', 'Linaza'], from: 6, rating: 4, minutes: 2, rank: 35, poop: true },
  'pumpkin-seed': {
    title: ['Pumpkin seed', 'Semilla de calabaza'],
    from: 6,
    rating: 4,
    minutes: 2,
    rank: 31,
    iron: true,
  },
  'brazil-nut': {
    title: ['Brazil nut', 'Nuez de Brasil'],
    from: 6,
    contains: ['nut'],
    rating: 3,
    minutes: 2,
    rank: 16,
  },
})

/**
 * Honey is high risk without having an allergen group, so its page gets the allergen text for
 * foods without groups. Dark chocolate names two groups and is marked high risk as well.
 */
const other = ofType('other', {
  honey: { title: ['Honey', 'Miel'], from: 12, rating: 0, minutes: 1, rank: 44, highRisk: true },
  'dark-chocolate': {
    title: ['Dark chocolate', 'Chocolate negro'],
    from: 24,
    contains: ['dairy', 'soy'],
    rating: 1,
    minutes: 1,
    rank: 15,
    highRisk: true,
  },
})

/**
 * Names must be unique across all tables. A later table would silently replace an entry of the
 * same name from an earlier one, as spreading reports no clash.
 */
export const facts = {
  ...fruit,
  ...vegetable,
  ...legume,
  ...oil,
  ...herbSpice,
  ...grain,
  ...meat,
  ...fungi,
  ...dairy,
  ...seafood,
  ...egg,
  ...nutsAndSeeds,
  ...other,
}

/**
 * Taken from the merged object, so it can never fall out of step with the tables.
 */
export type FoodName = keyof typeof facts
