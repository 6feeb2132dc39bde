import { useNavigation } from '@react-navigation/native'
import { goBack } from '@/core/navigation/navigate'
import { LoadingFailed, Screen } from '@/ui'

/** In the place of a whole screen that couldn't be loaded: the parent can try again or go back. */
export const FailedScreen = ({ onRetry }: { onRetry: () => unknown }) => {
  const navigation = useNavigation()
  // Tabs are left by the bar below them.
  const hasWayBack = navigation.canGoBack() && navigation.getState()?.type !== 'tab'
  return (
    <Screen safeAreaEdges={['top']}>
      <LoadingFailed onRetry={onRetry} onBack={hasWayBack ? goBack : undefined} />
    </Screen>
  )
}
