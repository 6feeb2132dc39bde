import type { ModalRoute, RouteId } from './routes'

type Nested = { screen?: RouteId; params?: object }

/** What each destination reads; a destination that is not listed takes nothing or {screen, params} of its own stack. */
type Own = {
  food: { screen?: RouteId; params?: object }
  foodDetails: { id: string; [extra: string]: unknown }
  recipeDetails: { id: string; [extra: string]: unknown }
  article: { id: string; asIntroductory?: boolean; [extra: string]: unknown }
  guideDetails: { id: string; type: string }
  guideTopicComponent: { id: string }
  ErrorAuth: { message?: string }
}

export type RouteParams = { [Route in RouteId | ModalRoute]: Route extends keyof Own ? Own[Route] : Nested | object }
