import { getPathFromState } from '@react-navigation/native'

export type LinkTable = { [route: string]: string | { path?: string; initialRouteName?: string; screens: LinkTable } }

type State = { index?: number; routes: Route[] }
type Route = { name: string; params?: object; state?: State }
type Nested = { screen?: string; params?: object }

/** The open screens inside a route, which may still have to draw them. */
function inside({ params, state }: Omit<Route, 'name'>): Route[] {
  if (state) return state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1)
  const { screen: name, params: inner } = (params ?? {}) as Nested
  return name ? [{ name, params: inner }] : []
}

/** The nearest page, from the one on top downwards, that the table has a path for, with what that path names. */
function findLinked(routes: Route[], table: LinkTable): Route | undefined {
  for (const route of [...routes].reverse()) {
    const { name, params = {} } = route
    const entry = table[name]
    if (typeof entry === 'string') {
      return { name, params: Object.fromEntries(Object.entries(params).filter(([key]) => entry.includes(`:${key}`))) }
    }
    const inner = entry && findLinked(inside(route), entry.screens)
    if (inner) return { name, state: { routes: [inner] } }
    if (entry?.path !== undefined) return { name }
  }
}

/**
 * The page's address in a browser. A screen without a link, such as a form, leaves the address of the page below it,
 * where a reload can lead; what was handed to it stays out of the address.
 */
export function addressOf(state: State, config: { screens: LinkTable; initialRouteName: string }): string {
  const linked = findLinked(inside({ state }), config.screens)
  return linked ? getPathFromState({ routes: [linked] }, config) : '/'
}
