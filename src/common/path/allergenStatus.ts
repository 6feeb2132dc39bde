import type { TranslationKey } from '@/i18n'
import type { AllergenDisplayStatus } from '@/model/allergens'

/** How far an allergen is, in words. */
export const allergenStatusLabels: Record<AllergenDisplayStatus, TranslationKey> = {
  done: 'tastara.allergensScreen.status.noReaction',
  'in-progress': 'tastara.allergensScreen.status.inProgress',
  'not-started': 'tastara.allergensScreen.status.notStarted',
  suspected: 'tastara.allergensScreen.status.possibleAllergy',
  reported: 'tastara.allergensScreen.status.possibleAllergy',
  allergic: 'tastara.allergensScreen.status.allergic',
}
