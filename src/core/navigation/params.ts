import { useRoute } from '@react-navigation/native'
import type { BabyRecord } from '@/model/babies'
import type { KnownFood } from '@/model/foods'
import type { HtmlSection, ImageSizes } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import type { RouteId } from './routes'
import type { ScreenOf, StackId } from './stacks'

/** Where a screen was found, for the search service; all three or none. */
export type SearchOrigin = { algoliaQueryID?: string; algoliaIndex?: string; algoliaObjectID?: string }

/** A link gives nothing but the id, a card all that it shows. */
export type RecipeDetailsParams = SearchOrigin & {
  id: string
  title?: string
  image?: { sizes?: Partial<ImageSizes> }
  fromMealPlan?: boolean
  weekId?: string
  isOrvanta?: boolean
  orvantaV3?: boolean
  skillId?: string
  isFromCompletedSkill?: boolean
}

/** `preview` is what the card that opens an article shows of it: the page begins with that. */
export type ArticleParams = SearchOrigin & {
  id: string
  asIntroductory?: boolean
  preview?: { title?: string; picture?: string }
}

export type FoodDetailsParams = KnownFood & { isCustom?: boolean }

/** A food page made of nothing but what it is opened with. */
export type FoodOtherDetailsParams = KnownFood & {
  description?: Maybe<{ content?: Maybe<string> }>
  warning?: Maybe<{ content?: Maybe<string> }>
}

/** Of the active baby unless another one is named. */
type FoodToLogParams = FoodDetailsParams & { babyId?: string }

/** What a log of the older tracker is about. */
export type LoggedType = 'food' | 'meal' | 'allergen' | 'note'

type OfSkill = { skillId: string; mode?: 'DIFM' }
type OfShopping = { skillId?: string; selectedItems?: readonly ShoppingListSelectedItem[] }

/** The baby's next skill is to be introduced. The moment tells one request from the next. */
export type IntroSkillRequest = { skillId: string; timestamp: number; babyId: string }

/** A skill that has just been finished, and everything that the celebration shows of it. */
export type CompletedSkillParams = {
  previousSkill: {
    skillId: string
    title: string
    successTitle?: string
    successDescription?: string
    completedCount?: number
  }
  nextSkill: { skillId: string; title: string; hasMoreSkills?: boolean }
  activeBaby: { data?: Pick<BabyRecord, 'name' | 'icon' | 'colour'> }
  /** With the meal that has just been eaten. */
  calculatedFoodsCount?: number
  calculatedRecipesCount?: number
  series?: readonly { allergen: string }[]
  /** The allergens that the baby has shown to tolerate with it. */
  praised?: readonly string[]
}

type NewPassword = { email?: string; useCode?: boolean; showWebsiteUpdateText?: boolean }
/** The tab that a way through the readiness quiz began at. */
export type ReturnTo = { screen: 'tabs'; params: ParamsOf<'tabs'> }

/** `takeQuizAgain` asks everything anew; without it the summary has one answer changed. */
type ReadinessQuiz = { fromSummary?: boolean; takeQuizAgain?: boolean; returnTo?: ReturnTo }

type OfNewBaby = { id?: string; mode?: 'create' | 'update' }

/** What each screen reads. One that isn't listed reads nothing. */
export interface ScreenParams {
  ErrorAuth: { message?: string }
  FiltersModal: { isExploreTab?: boolean }
  RecipesFilterModal: { isExploreTab?: boolean } | undefined
  migrationLoading: { migrationType: 'toNew' | 'toOld'; navigateToAfterMigration?: 'home' | 'babyCreate' }

  login: { email?: string } | undefined
  forgotPassword: { email?: string } | undefined
  newPasswordRequired: { email?: string } | undefined
  onboardingForceUpdatePassword: NewPassword | undefined

  babyCreate: OfNewBaby | undefined
  babyUpdate: { id: string }
  skillAllergens: { id: string; mode?: 'create' | 'update' }
  readinessQuizSummary: { returnTo?: ReturnTo } | undefined

  onboardingV3Emotions: { isReadyToGo: boolean } | undefined
  onboardingV3HeadControlQuestion: ReadinessQuiz | undefined
  onboardingV3HeadControlDetails: ReadinessQuiz | undefined
  onboardingV3SittingAbilityQuestion: ReadinessQuiz | undefined
  onboardingV3SittingAbilityDetails: ReadinessQuiz | undefined
  onboardingV3ReachingGrabbingQuestion: ReadinessQuiz | undefined
  onboardingV3ReachingGrabbingDetails: ReadinessQuiz | undefined
  onboardingV3InterestInFoodQuestion: ReadinessQuiz | undefined
  onboardingV3InterestInFoodDetails: ReadinessQuiz | undefined
  onboardingV3ReadinessQuizLoading: ReadinessQuiz | undefined
  onboardingV3SuccessQuiz: ReadinessQuiz | undefined
  onboardingV3QuizNotReady: ReadinessQuiz | undefined
  onboardingQuestion: OfNewBaby | undefined
  onboardingQuestion2: (OfNewBaby & { babyName?: string }) | undefined
  onboardingDietary: OfNewBaby | undefined
  onboardingSuccess: OfNewBaby | undefined

  home: { showIntroSkill?: IntroSkillRequest } | undefined
  /** The message shows once, above the shopping list. */
  shoppingMealPlan:
    | { initialTab?: 'mealPlan' | 'shoppingList'; toastMessage?: string; toastType?: 'success' | 'error' }
    | undefined
  /** What is picked stays with the page, so that the next one can hand it back. */
  shoppingListSearch: OfShopping | undefined
  shoppingListQuantities: OfShopping & { selectedItems: readonly ShoppingListSelectedItem[] }
  mealPlanExploreMoreMeals: { isFromHome?: boolean } | undefined
  foods: { prefiltered?: boolean } | undefined
  foodDetails: FoodDetailsParams
  foodRecipeDetails: RecipeDetailsParams
  foodWarning: { id: string; title?: string; heading?: string }
  foodOtherDetails: FoodOtherDetailsParams
  trackFoodAdd: FoodToLogParams
  trackFoodAddQuick: FoodToLogParams
  /** Opened from a search, its cross leads to the food's page. */
  trackFoodSummary: FoodDetailsParams & { isSearchStack?: boolean }
  /** The log is read by its id, as it stands by then. */
  trackFoodUpdate: FoodDetailsParams & { logId: string }
  /** Each food is logged or skipped; the recipe's page opens after the last. */
  trackAllFoodsInRecipe: { foodsCollection: readonly FoodDetailsParams[]; recipeBasicInfo: RecipeDetailsParams }
  recipeDetails: RecipeDetailsParams
  recipeStory: { content?: Pick<HtmlSection, 'title' | 'content'> } | undefined
  RecipesAddToListModal: { recipeId: string }
  /** The list that gets another name; without it one is made. */
  RecipesAddNewListModal: { item: { listId: string; listTitle: string } } | undefined
  /** Whoever is led there begins with an empty search. */
  library: { visit: number } | undefined
  recipesTabs: { initialTab?: 'ideas' | 'all' | 'favorites' | 'lists' } | undefined

  article: ArticleParams
  foodArticle: ArticleParams
  guideDetails: SearchOrigin & { id: string; type: string }
  /** The header bears the title of the guide that the topic belongs to. */
  guideTopicComponent: { id: string; guideTitle: string }

  libraryCategoryDetail: { id: string }
  /** Opened from the home, a list leads back there. */
  exploreGuideResults: { fromScreen?: string } | undefined
  exploreCourseResults: { fromScreen?: string } | undefined
  exploreArticleResults: { fromScreen?: string } | undefined
  /** A list of meal ideas is found by its name. */
  libraryRecipes: { id: string; title?: Maybe<string>; slug?: Maybe<string>; name?: Maybe<string> }

  /** `isAnother` day for what is being logged, or the beginning of a log. */
  selectDate: { selectedType: LoggedType; isAnother?: boolean }
  /** Without a meal the foods are logged by themselves. */
  trackerSelectFoodsV3: { mealId: string } | undefined

  /** `from` the profile the page stands below no header. */
  /** Of the active baby unless another one is named. */
  allergensV3: { from?: 'home' | 'profile'; babyId?: string } | undefined
  /** A link names the skill alone. */
  addFoods: OfSkill
  addFoodsExploreMore: OfSkill & { exploreMoreAllergens?: boolean }
  generatingMeals: OfSkill & { isEditMode: boolean }
  confirmMeals: OfSkill & { isEditMode: boolean; allergenName?: string }
  confirmMealsForShoppingList: { skillId: string }
  chooseADay: OfSkill
  mealPlanNonTab: OfSkill & { startDate: string; showToast: boolean }
  myFoodsAndMeals: { defaultTab?: 'food' | 'meals' } | undefined
  /** The chapter that has just been finished. */
  orvantaCompletedItem: { orvantaItemId: string }
  orvantaIntroducedCompleted: { allergen: string; allergenImageUrl: string }
  V3OrvantaIntroducedCompleted: CompletedSkillParams
}

type Own<Route> = Route extends keyof ScreenParams ? ScreenParams[Route] : undefined

/** `initial: false` leaves the first screen of the stack below the one that opens. */
type Place = { initial?: false }

/** A screen inside a stack, with what it reads. A tab and the first screen of its stack may share their name. */
type Target<Route, Stack> = Route extends RouteId
  ? undefined extends Own<Route>
    ? Place & { screen: Route; params?: Own<Route> | (Route extends Stack ? never : Inner<Route>) }
    : Place & { screen: Route; params: Own<Route> }
  : never

type Inner<Route> = Route extends StackId ? Target<ScreenOf<Route>, Route> : never

/** What a route can be opened with. */
export type ParamsOf<Route extends RouteId> = Own<Route> | Inner<Route>

/** What a page is opened with from elsewhere: a page inside a tab goes by its own name. */
type Given<Route extends RouteId> = Route extends ScreenOf<'tabs'> ? Own<Route> : ParamsOf<Route>

/** Left out only where the route needs nothing. */
export type Arguments<Route extends RouteId> =
  undefined extends Given<Route> ? [params?: Given<Route>] : [params: Given<Route>]

const NOTHING = {}

/** What the calling screen was opened with. */
export const useParams = <Route extends keyof ScreenParams>(_route: Route): NonNullable<ScreenParams[Route]> =>
  (useRoute().params ?? NOTHING) as NonNullable<ScreenParams[Route]>
