import type { onboarding as english } from '../../en/tastara/onboarding'

export const onboarding: typeof english = {
  firstSkillCompleted:
    '¡Genial! Como {{babyName}} ya ha empezado a comer con las manos, empezarás en la ruta Introducción de alérgenos.',
}
