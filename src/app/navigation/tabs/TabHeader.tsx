import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { HEADER_HIDE_THRESHOLD, useTabScroll } from '@/core/navigation/scroll'
import { HomeHeader } from '@/features/home/header/HomeHeader'
import { headerRuleOf } from './visibility'

type Props = { route: RouteProp<Record<string, object | undefined>> }

/** Draws again only when a list crosses the threshold, never while it scrolls. */
export const TabHeader = ({ route }: Props) => {
  const rule = headerRuleOf(route.name, getFocusedRouteNameFromRoute(route))
  const scrollY = useTabScroll('area' in rule ? rule.area : '')?.scrollY
  const [isHiddenByScroll, setIsHiddenByScroll] = useState(false)

  useAnimatedReaction(
    () => (scrollY ? scrollY.value > HEADER_HIDE_THRESHOLD : false),
    (isHidden, previous) => {
      if (isHidden !== previous) scheduleOnRN(setIsHiddenByScroll, isHidden)
    },
    [scrollY],
  )
  return <HomeHeader hideContent={'area' in rule ? isHiddenByScroll : rule.isHidden} />
}
