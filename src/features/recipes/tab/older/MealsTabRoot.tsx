/*
 * Puts the meals tab together: the header, the offline banner and the body of the chosen pill.
 * `MealsTabContainer` is a component of its own because it reads the context, which it can do only
 * inside `MealsTabProvider`.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useLayoutEffect } from 'react'
import { OfflineBanner } from '@/common/OfflineBanner'
import { useAppDispatch } from '@/core/store'
import { Screen, WalkthroughProvider } from '@/ui'
import { dropSearch } from '../actions'
import { MealsInternalTabAllMeals } from './MealsInternalTabAllMeals'
import { MealsInternalTabIdeas } from './MealsInternalTabIdeas'
import { MealsInternalTabMyMeals } from './MealsInternalTabMyMeals'
import { type MealsInternalTab, MealsTabProvider, useMealsTabContext } from './MealsTabContext'
import { MealsTabHeader } from './MealsTabHeader'

/**
 * As a `Record` over the tabs, this stops compiling when a tab is added without a body.
 */
const bodies: Record<MealsInternalTab, () => React.ReactNode> = {
  ideas: MealsInternalTabIdeas,
  all: MealsInternalTabAllMeals,
  lists: MealsInternalTabMyMeals,
}

function MealsTabContainer() {
  const dispatch = useAppDispatch()
  const Body = bodies[useMealsTabContext().activeTab]
  // Happens once on mount and before the screen is painted, so a search left in the store is
  // dropped as the provider starts on "ideas".
  useLayoutEffect(() => {
    dispatch(dropSearch())
  }, [dispatch])
  // Runs on each focus, but a module that has loaded isn't loaded twice. A failure is ignored,
  // since nothing here needs the result.
  useFocusEffect(
    useCallback(() => {
      // The page of a recipe is one tap away: it opens at once when its code is there.
      import('../../page/older/RecipeDetailsScreen').catch(() => {})
    }, []),
  )
  return (
    <Screen statusBarStyle="light">
      <MealsTabHeader />
      <OfflineBanner />
      <Body />
    </Screen>
  )
}

/** Ideas, all meals, and the parent's own favourites and lists. */
export const MealsTabRoot = () => (
  <MealsTabProvider>
    <WalkthroughProvider section="meals">
      <MealsTabContainer />
    </WalkthroughProvider>
  </MealsTabProvider>
)
