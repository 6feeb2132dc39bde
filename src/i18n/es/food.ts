/*
 * Spanish section headings for a food page. The recipes key reads "Comidas", and shareTip is
 * written in the voice of the user sharing.
 */
import type { food as english } from '../en/food'

export const food: typeof english = {
  introduction: 'Introducción',
  nutritionTips: 'Nutrición',
  howToServe: 'Cómo servir',
  choking: 'Atragantamiento',
  allergens: 'Alérgenos',
  videos: 'Videos',
  recipes: 'Comidas',
  faq: 'Preguntas frecuentes',
  tips: 'Consejos',
  mealsIdeas: 'Ideas de comidas con este ingrediente',
  shareTip: '¡Mira este consejo que encontré para empezar con los sólidos!',
}
