import {
  type AllergenFree,
  type BabyAllergies,
  calculateIsBabyAllergic,
  foodHolds,
  isContentKnown,
  isFoodAllergen,
  isIntroduced,
  mayContainAllergen,
  possibleAllergensIn,
} from '../allergens'

/** A food on offer for a skill. */
export type OfferedFood = {
  sys: { id: string }
  title: string
  attributes?: { allergenFree?: AllergenFree }
  /** The series that this food would begin. */
  serieId?: string
  /** Proposed for the skill; false for one that the parent searched for. */
  isFromSkill?: boolean
}

/** What has to be known of a baby before a food with an allergen can be chosen. */
export type AllergenKnowledge = {
  allergies: BabyAllergies
  /** What may have caused a reaction of which the parent hasn't said anything yet. */
  suspects: BabyAllergies
  /** How far each allergen has been introduced, by its id. */
  progress: Readonly<Record<string, string>>
  allergenOfSerie: (serieId: string) => string | undefined
  /** False as long as the latest reactions aren't known: what is known before goes on marking, but no allergen is chosen. */
  isCertain: boolean
}

type Reactions = Pick<AllergenKnowledge, 'allergies' | 'suspects' | 'allergenOfSerie'>

const reactsToSerie = ({ allergies, allergenOfSerie }: Omit<Reactions, 'suspects'>, serieId = ''): boolean =>
  calculateIsBabyAllergic([allergenOfSerie(serieId) ?? ''], allergies)

/** The database of foods tells of some only that they exist; what is proposed for a skill has been looked at. */
const isUnknown = (food: OfferedFood) => food.isFromSkill === false && !isContentKnown(food)

export const isAllergenFood = (food: OfferedFood): boolean =>
  (isUnknown(food) ? mayContainAllergen : isFoodAllergen)(food)

/** Whether the baby reacts to a food, judged by all that is in it and by its series. */
export const isHarmful = (food: OfferedFood, knowledge: Reactions): boolean =>
  foodHolds(food, knowledge.allergies) ||
  reactsToSerie(knowledge, food.serieId) ||
  (isUnknown(food) && knowledge.allergies.size > 0)

/** Whether the parent has first to say more about a reaction that this food may have caused. */
const isSuspect = (food: OfferedFood, { suspects, allergenOfSerie }: Reactions): boolean =>
  foodHolds(food, suspects) || reactsToSerie({ allergenOfSerie, allergies: suspects }, food.serieId)

/** The mark that it bears for that, or because nobody knows what is in it. */
export function reactionTo(
  food: OfferedFood,
  knowledge: Reactions,
): 'babyAllergic' | 'suspected' | 'allergen' | undefined {
  if (isHarmful(food, knowledge)) return 'babyAllergic'
  if (isSuspect(food, knowledge)) return 'suspected'
  const reactsToSome = knowledge.allergies.size + knowledge.suspects.size > 0
  return reactsToSome && !isContentKnown(food) ? 'allergen' : undefined
}

/** Whether the food may be offered to the baby at all. */
export const mayBeOffered = (food: OfferedFood, knowledge: Reactions): boolean =>
  !isHarmful(food, knowledge) && !isSuspect(food, knowledge)

/** What a parent can take up again, after talking to a doctor, to offer this food. */
export const allergyIn = (food: OfferedFood, { allergies }: AllergenKnowledge): string | undefined =>
  possibleAllergensIn(food).find((allergen) => allergies.has(allergen))

type Tapped = {
  isChosen: boolean
  /** What speaks against it for any baby, or that nobody knows yet whether anything does. */
  danger?: 'highRisk' | 'notKnown'
  /** Absent as long as it isn't known. */
  knowledge: AllergenKnowledge | undefined
}

/** What a tap on a food does. "ask" tells of an allergen that is new to the baby first. */
export function tapOnFood(
  food: OfferedFood,
  { isChosen, danger, hasMeals = true, knowledge }: Tapped & { hasMeals?: boolean },
) {
  if (isChosen) return 'remove'
  if (danger) return danger
  if (!isAllergenFood(food)) return hasMeals ? 'add' : 'noMeals'
  if (!knowledge) return 'notKnown'
  if (isHarmful(food, knowledge)) return 'allergic'
  if (isSuspect(food, knowledge)) return 'suspect'
  if (!knowledge.isCertain) return 'notKnown'
  if (!hasMeals) return 'noMeals'
  return isIntroduced(food, knowledge.progress) ? 'add' : 'ask'
}

/** What a tap on the food of a series does. "stop" asks first whether the series that runs is to end. */
export function tapOnAllergen(
  food: OfferedFood,
  { isChosen, danger, knowledge, isReplacing }: Tapped & { isReplacing: boolean },
) {
  if (isChosen) return 'remove'
  if (danger) return danger
  if (!knowledge) return 'notKnown'
  if (isHarmful(food, knowledge)) return 'allergic'
  if (isSuspect(food, knowledge)) return 'suspect'
  if (!knowledge.isCertain) return 'notKnown'
  return isReplacing ? 'stop' : 'choose'
}

export type Choice<Food extends OfferedFood> = {
  selectedFoods: readonly Food[]
  /** None or one: the food whose series begins. */
  selectedAllergenFoods: readonly Food[]
  displayedAllergenFood: Food | null
  rotatingAllergensSeriesId: readonly string[]
  /** Foods have been chosen once, by the parent or for them. What is taken out after that stays out. */
  areFoodsDecided: boolean
  isAllergenDecided: boolean
}

export type Offer<Food extends OfferedFood> = {
  recommended: readonly Food[]
  similar: readonly Food[]
  /** Those that begin a series, unknown allergens first. */
  newAllergenFoods: readonly Food[]
  /** The food of the series that runs in the skill. */
  ofRunningSerie: Food | undefined
  /** The foods of the skill when it is under way already; none for a new one. */
  currentFoodIds: readonly string[]
}

/** The list itself when nothing leaves it, so that nothing is drawn again. */
const keep = <Item>(list: readonly Item[], stays: (item: Item) => boolean): readonly Item[] =>
  list.every(stays) ? list : list.filter(stays)

/** What was chosen before a reaction was reported, here or on another phone, is chosen no more. */
function withoutHarm<Food extends OfferedFood>(choice: Choice<Food>, knowledge: AllergenKnowledge): Choice<Food> {
  const isFine = (food: Food) => mayBeOffered(food, knowledge)
  const { displayedAllergenFood: displayed } = choice
  return {
    ...choice,
    selectedFoods: keep(choice.selectedFoods, isFine),
    selectedAllergenFoods: keep(choice.selectedAllergenFoods, isFine),
    displayedAllergenFood: displayed && isFine(displayed) ? displayed : null,
    rotatingAllergensSeriesId: keep(choice.rotatingAllergensSeriesId, (id) =>
      [knowledge.allergies, knowledge.suspects].every((allergies) => !reactsToSerie({ ...knowledge, allergies }, id)),
    ),
  }
}

/** A food as it is chosen. Those on offer don't say themselves that they are. */
export const chosen = <Food extends OfferedFood>(food: Food): Food => ({
  ...food,
  isFromSkill: food.isFromSkill ?? true,
})

type Step = <Food extends OfferedFood>(
  choice: Choice<Food>,
  offer: Offer<Food>,
  isFine: (food: Food) => boolean,
) => Choice<Food>

/** All that is recommended for a new skill and bears no mark; what a skill under way holds of the foods on offer. */
const chooseFoods: Step = (choice, { recommended, similar, currentFoodIds }, isFine) => {
  const isNew = currentFoodIds.length === 0
  if (choice.areFoodsDecided || (isNew && recommended.length === 0)) return choice
  const foods = isNew ? recommended : [...recommended, ...similar].filter(({ sys }) => currentFoodIds.includes(sys.id))
  return { ...choice, selectedFoods: foods.filter(isFine).map(chosen), areFoodsDecided: true }
}

/** The food of the series that runs, else the first that is new. A skill under way gets no new one unless the parent wants it. */
const chooseAllergen: Step = (choice, { newAllergenFoods, ofRunningSerie, currentFoodIds }, isFine) => {
  if (choice.displayedAllergenFood || newAllergenFoods.length === 0) return choice
  const running = ofRunningSerie && isFine(ofRunningSerie) ? ofRunningSerie : undefined
  const offered = running ?? newAllergenFoods.find(isFine)
  if (!offered) return choice
  const displayedAllergenFood = chosen(offered)
  if (choice.isAllergenDecided || (!running && currentFoodIds.length > 0)) return { ...choice, displayedAllergenFood }
  return { ...choice, displayedAllergenFood, selectedAllergenFoods: [displayedAllergenFood], isAllergenDecided: true }
}

/**
 * The parent's choice with what we choose for them, once, and always without what the baby reacts to. The same object
 * when there is nothing to change.
 */
export function settleChoice<Food extends OfferedFood>(
  choice: Choice<Food>,
  offer: Offer<Food>,
  knowledge: AllergenKnowledge,
): Choice<Food> {
  const isFine = (food: Food) => mayBeOffered(food, knowledge)
  const isUnmarked = (food: Food) => !reactionTo(food, knowledge)
  const harmless = withoutHarm(choice, knowledge)
  const choose = () =>
    chooseAllergen(chooseFoods(harmless, offer, offer.currentFoodIds.length > 0 ? isFine : isUnmarked), offer, isFine)
  const settled = knowledge.isCertain ? choose() : harmless
  const isSame = (Object.keys(settled) as (keyof Choice<Food>)[]).every((part) => settled[part] === choice[part])
  return isSame ? choice : settled
}
