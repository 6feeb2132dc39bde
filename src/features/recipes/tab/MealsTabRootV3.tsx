import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { OfflineBanner } from '@/common/OfflineBanner'
import { Routes, useNavigation, useParams, useTabLeft } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { Screen } from '@/ui'
import { type MealsInternalTab, setActiveTab } from '../state'
import { startAnew } from './actions'
import { FavoriteMealsV3 } from './FavoriteMealsV3'
import { MealsInternalTabAllMealsV3 } from './MealsInternalTabAllMealsV3'
import { MealsInternalTabIdeasV3 } from './MealsInternalTabIdeasV3'
import { MealsInternalTabMyMealsV3 } from './MealsInternalTabMyMealsV3'
import { MealsTabHeaderV3 } from './MealsTabHeaderV3'
import { MealsTabV3Provider } from './MealsTabV3Context'

const bodies: Record<MealsInternalTab, () => React.ReactNode> = {
  ideas: MealsInternalTabIdeasV3,
  all: MealsInternalTabAllMealsV3,
  favorites: FavoriteMealsV3,
  lists: MealsInternalTabMyMealsV3,
}

/** Who opens the tab may name the part to show; leaving it for another tab begins anew. */
function useVisits(): void {
  const dispatch = useAppDispatch()
  const { setParams } = useNavigation()
  const { initialTab } = useParams(Routes.recipesTabs)
  useEffect(() => {
    if (!initialTab) return
    dispatch(setActiveTab(initialTab))
    // Whatever the parent chooses from now on stays.
    setParams({ initialTab: undefined } as never)
  }, [dispatch, setParams, initialTab])
  useFocusEffect(
    useCallback(() => {
      // The page of a recipe is one tap away: it opens at once when its code is there.
      import('../page/RecipeDetailsScreenV3').catch(() => {})
    }, []),
  )
  useTabLeft(
    Routes.recipesTabs,
    useCallback(() => dispatch(startAnew()), [dispatch]),
  )
}

export function MealsTabRootV3() {
  const Body = bodies[useAppSelector(({ mealsTab }) => mealsTab.activeTab)]
  useVisits()
  return (
    <MealsTabV3Provider>
      <Screen statusBarStyle="light">
        <MealsTabHeaderV3 />
        <OfflineBanner />
        <Body />
      </Screen>
    </MealsTabV3Provider>
  )
}
