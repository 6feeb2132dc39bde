/** How and why allergens are introduced. */
export const ALLERGEN_INTRODUCTION = '4Bd16UIwRzthaB53Enh0H3'
export const MILD_REACTION = '4NAw98WuBENPiKxDsl3Gpt'
