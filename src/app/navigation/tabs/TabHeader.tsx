/*
 * Turns the tab's focused screen into a header rule, then hides the header's content either by
 * that rule or by the scroll position of the list it names.
 */
import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native'
import { useSyncExternalStore } from 'react'
import { HEADER_HIDE_THRESHOLD, useTabScroll } from '@/core/navigation/scroll'
import { HomeHeader } from '@/features/home/header/HomeHeader'
import { headerRuleOf } from './visibility'

type Props = { route: RouteProp<Record<string, object | undefined>> }

/**
 * Kept outside the component so that its identity is stable and React doesn't subscribe anew at
 * each render.
 */
const never = () => () => {}

/** Draws again only when a list crosses the threshold, never while it scrolls. */
export const TabHeader = ({ route }: Props) => {
  const rule = headerRuleOf(route.name, getFocusedRouteNameFromRoute(route))
  // Hooks can't be skipped, so a fixed rule asks as well.
  const scrollY = useTabScroll('area' in rule ? rule.area : '')?.scrollY
  const isHiddenByScroll = useSyncExternalStore(
    scrollY?.subscribe ?? never,
    () => scrollY !== undefined && scrollY.get() > HEADER_HIDE_THRESHOLD,
  )
  return <HomeHeader hideContent={'area' in rule ? isHiddenByScroll : rule.isHidden} />
}
