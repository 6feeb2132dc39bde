/*
 * Follows the focused route down through nested states until one has no state of its own.
 */
import type { NavigationState, PartialState } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** The name of the deepest focused route. */
export function getActiveRouteName(state: State): string | undefined {
  // A partial state may lack an index; its last route then counts, and with no routes the result
  // is undefined.
  const route = state.routes[state.index ?? state.routes.length - 1]
  return route?.state ? getActiveRouteName(route.state) : route?.name
}
