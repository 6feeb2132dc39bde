import { getStateFromPath, type LinkingOptions } from '@react-navigation/native'
import { Routes } from '@/core/navigation/routes'
import { APP_SCHEMES, settings } from '@/platform'
import { addressOf, type LinkTable } from './addressOf'

/** The tabs stay below whatever a link opens, so that going back lands there. */
const config = {
  initialRouteName: Routes.tabs,
  screens: {
    [Routes.tabs]: {
      path: '',
      initialRouteName: Routes.home,
      screens: {
        [Routes.home]: {
          path: '',
          initialRouteName: Routes.home,
          screens: {
            [Routes.home]: '',
            [Routes.shoppingMealPlan]: 'plan-shopping/:initialTab?',
            [Routes.mealPlanExploreMoreMeals]: 'meal-plan-explore-more-meals',
            [Routes.tracker]: 'tracker',
            [Routes.progress]: 'progress',
          },
        },
        [Routes.foods]: 'foods',
        [Routes.library]: 'guides',
        [Routes.recipesTabs]: 'meals',
        [Routes.exploreTab]: 'search',
        [Routes.profile]: {
          path: 'profile',
          initialRouteName: Routes.profileTab,
          screens: {
            [Routes.profileTab]: '',
            [Routes.milestones]: 'milestones',
            [Routes.passwordUpdate]: 'update-password',
          },
        },
      },
    },
    [Routes.food]: { screens: { [Routes.foodDetails]: 'foods/:id' } },
    [Routes.recipes]: { screens: { [Routes.recipeDetails]: 'meals/:id' } },
    [Routes.article]: 'articles/:id',
    [Routes.foodsSelection]: { screens: { [Routes.addFoods]: 'skill/:skillId' } },
    [Routes.guideDetails]: 'guides/:type/:id',
    LanguageModal: 'change-language',
    // Registered in development only.
    gallery: 'gallery',
    // No navigator registers it: the invitation brings the app to the front and changes no screen.
    open: 'open/referral',
  } satisfies LinkTable,
}

export const linking: LinkingOptions<object> = {
  prefixes: [...APP_SCHEMES, settings.WEB_ORIGIN],
  config: config as never,
  getStateFromPath: (link, options) => {
    // Pages trust what they are opened with, and anybody can write a link: only the path says something.
    const [path = ''] = link.split(/[?#]/)
    // The bare address opens what opens without a link: looking it up would only hold up the start.
    return path === '/' ? undefined : getStateFromPath(path, options)
  },
  getPathFromState: (state) => addressOf(state, config),
}
