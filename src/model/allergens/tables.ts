import type { TranslationKey } from '@/i18n'

/** The allergen groups of the food database. A food's `allergenFree` list names those it does not contain. */
export const ALL_ALLERGENS = ['soy', 'nut', 'peanut', 'shellfish', 'egg', 'gluten', 'dairy', 'sesame', 'fish'] as const

export type AllergenGroup = (typeof ALL_ALLERGENS)[number]

const allergen = <Id extends string, Name extends string>(id: Id, name: Name) => ({
  id,
  title: `tastara.homeScreen.allergensSlider.allergens.${name}` as const,
  icon: name,
})

/** The allergens that the current experience shows, in display order; `icon` names the allergen's line drawing. */
export const mapOfAllergens = [
  allergen('egg', 'egg'),
  allergen('dairy', 'dairy'),
  allergen('peanut', 'peanut'),
  allergen('seafood - fish', 'fish'),
  allergen('wheat', 'wheat'),
  allergen('tree nut - almond', 'almond'),
  allergen('sesame', 'sesame'),
  allergen('soy', 'soy'),
  allergen('tree nut - cashew', 'cashew'),
  allergen('tree nut - walnut', 'walnut'),
  allergen('tree nut - pecan', 'pecan'),
  allergen('tree nut - hazelnut', 'hazelnut'),
  allergen('tree nut - pistachio', 'pistachio'),
  allergen('seafood - shellfish', 'shellfish'),
] as const satisfies { title: TranslationKey }[]

/** How an allergen is named on the server and wherever two lists of allergens are compared. */
export type AllergenId = (typeof mapOfAllergens)[number]['id']

/** The allergens of recipes and babies, as stored records spell them. */
export const ALL_ALLERGENS_FOR_RECIPES = {
  none: 'none',
  egg: 'Egg',
  dairy: 'Dairy',
  fish: 'Seafood - fish',
  peanut: 'Peanut',
  sesame: 'Sesame',
  soy: 'Soy',
  almond: 'Tree nut - almond',
  cashew: 'Tree nut - cashew',
  // Without a blank before the hyphen: that is how babies' profiles hold it.
  pecan: 'Tree nut- pecan',
  hazelnut: 'Tree nut - hazelnut',
  walnut: 'Tree nut - walnut',
  wheat: 'Wheat',
} as const

/** The allergens of the older profile list, named as the content store writes them. */
export const ALLERGENS = [
  { name: 'Egg', imageUrl: 'allergenEgg', translationKey: 'allergens.egg' },
  { name: 'Peanut', imageUrl: 'allergenPeanut', translationKey: 'allergens.peanut' },
  { name: 'Dairy', imageUrl: 'allergenDairy', translationKey: 'allergens.dairy' },
  { name: 'Sesame', imageUrl: 'allergenSesame', translationKey: 'allergens.sesame' },
  { name: 'Soy', imageUrl: 'allergenSoy', translationKey: 'allergens.soy' },
  { name: 'Seafood - fish', imageUrl: 'allergenFish', translationKey: 'allergens.fish' },
  { name: 'Tree nut - almond', imageUrl: 'allergenAlmond', translationKey: 'allergens.almond' },
  { name: 'Tree nut - cashew', imageUrl: 'allergenCashew', translationKey: 'allergens.cashew' },
  { name: 'Tree nut - walnut', imageUrl: 'allergenWalnut', translationKey: 'allergens.walnut' },
  { name: 'Tree nut - pecan', imageUrl: 'allergenPecan', translationKey: 'allergens.pecan' },
  { name: 'Tree nut - hazelnut', imageUrl: 'allergenHazelnut', translationKey: 'allergens.hazelnut' },
  { name: 'Wheat', imageUrl: 'allergenWheat', translationKey: 'allergens.wheat' },
] as const satisfies { name: string; imageUrl: string; translationKey: TranslationKey }[]

/** Text keys of the group labels in the list of allergen foods. */
export const allergensTranslationKey = {
  Dairy: 'allergens.dairy',
  Egg: 'allergens.egg',
  Fish: 'allergens.fish',
  Nut: 'allergens.nut',
  Peanut: 'allergens.peanut',
  Sesame: 'allergens.sesame',
  Shellfish: 'allergens.shellfish',
  Soy: 'allergens.soy',
  Gluten: 'allergens.gluten',
} as const satisfies Record<string, TranslationKey>

/** Allergens that stay on the menu once they are introduced. */
export const ROTATION_ALLERGENS = ['egg', 'dairy', 'peanut'] as const satisfies AllergenId[]
