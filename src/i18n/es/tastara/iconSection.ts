/*
 * Gives the short Spanish labels for the plan, shopping, diary and progress sections.
 */
import type { iconSection as english } from '../../en/tastara/iconSection'

export const iconSection: typeof english = { plan: 'Plan', shop: 'Compras', track: 'Diario', progress: 'Progreso' }
