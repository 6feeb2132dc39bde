import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native'
import { type RouteId, Routes } from './routes'

type State = StackNavigationState<Record<string, object | undefined>>
type Target = { name: string; params?: object }
type Nested = { screen?: string; params?: object }

const TO_READ: ReadonlySet<string> = new Set<RouteId>([
  Routes.foodDetails,
  Routes.foodRecipeDetails,
  Routes.recipeDetails,
  Routes.article,
  Routes.guideDetails,
  Routes.guideTopicComponent,
])

/** The page that shows in the end: a stack is opened with the name of the screen inside it. */
function pageOf({ name, params }: Target): string {
  const { screen, params: inner } = (params ?? {}) as Nested
  return screen ? pageOf({ name: screen, params: inner }) : name
}

const openedBy = ({ type, payload }: NavigationAction): Target | undefined =>
  type === 'NAVIGATE' || type === 'PUSH' ? (payload as Target) : undefined

/**
 * Foods, meals and texts lead to each other, in circles too. Each opening is a page of its own, so that going back
 * retraces the parent's way; only what is in front already, as after a double tap, isn't opened again. Left to itself a
 * stack would return to the page below, or pull it up. Forms stay as they are: there is one for each log.
 */
export const openAnew = <Action extends NavigationAction>(stack: Router<State, Action>) => ({
  getStateForAction: ((state, action, options) => {
    const target = openedBy(action)
    const getId = target && options.routeGetIdList[target.name]
    if (!getId || !TO_READ.has(pageOf(target))) return stack.getStateForAction(state, action, options)
    const front = state.routes[state.index]
    const isInFront =
      front?.name === target.name && getId({ params: front.params }) === getId({ params: target.params })
    return isInFront
      ? stack.getStateForAction(state, action, options)
      : stack.getStateForAction(state, { ...action, type: 'PUSH' }, { ...options, routeGetIdList: {} })
  }) satisfies Router<State, Action>['getStateForAction'],
})
