import { navigate, Routes } from '@/core/navigation'
import { openLink } from '@/platform'

const openMeal = (id: string) => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id } })

/** What editors link to from the texts of foods and meals, by the first part of the link. */
const destinations = new Map<string | undefined, (id: string) => void>([
  ['articles', (id) => navigate(Routes.article, { id })],
  ['meals', openMeal],
  ['recipes', openMeal],
  [
    'skill',
    (skillId) => navigate(Routes.foodsSelection, { screen: Routes.addFoods, params: { mode: 'DIFM', skillId } }),
  ],
  ['foods', (id) => navigate(Routes.food, { screen: Routes.foodDetails, params: { id } })],
])

/** Opens a link in such a text: web pages outside the app, everything else on its own screen. */
export function handleDeeplinkClick(url: string): void {
  if (url.startsWith('https://')) {
    void openLink(url)
    return
  }
  const [kind, id] = url.replace('morsella://', '').split('/')
  if (id) destinations.get(kind)?.(id)
}
