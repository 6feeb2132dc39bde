/*
 * Spanish message telling a parent that a baby who has already eaten some foods by hand starts on
 * the allergen path.
 */
import type { onboarding as english } from '../../en/tastara/onboarding'

/**
 * Typing the object as the English one makes a missing or extra key a compile error, while the
 * type-only import leaves nothing behind at run time.
 */
export const onboarding: typeof english = {
  firstSkillCompleted:
    '¡Genial! Como {{babyName}} ya probó algunos alimentos con las manos, empezarás en la ruta Introducción de alérgenos.',
}
