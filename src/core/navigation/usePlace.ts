import { CommonActions, StackActions, useNavigation as useBaseNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useMemo, useRef } from 'react'
import type { Arguments } from './params'
import type { RouteId } from './routes'

/**
 * The place of the calling screen in its stack: something else can take it, or it is left. Either finds that screen
 * wherever the parent is by then, and does nothing once they have gone back from it.
 */
export function usePlace() {
  const navigation = useBaseNavigation()
  const { key: source } = useRoute()
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return useMemo(() => {
    const target = () => navigation.getState()?.key
    return {
      replaceWith<Route extends RouteId>(name: Route, ...[params]: Arguments<Route>) {
        if (isThere.current) navigation.dispatch({ ...StackActions.replace(name, params), source, target: target() })
      },
      leave() {
        if (!isThere.current) return
        if (navigation.isFocused()) navigation.dispatch(CommonActions.goBack())
        else navigation.dispatch({ ...StackActions.pop(), source, target: target() })
      },
    }
  }, [navigation, source])
}
