export { calculateIsBabyAllergic, hasValidAllergenMatch } from './babyRules'
export { getAllergensFromFood, isFoodAllergen, mapNutAllergenToSpecificType } from './foodRules'
export { expandAllergenFree, expandBabyAllergies, getAllergenVariations, toAllergenId } from './names'
export { ALLERGENS, type AllergenId, allergensTranslationKey, mapOfAllergens, ROTATION_ALLERGENS } from './tables'
