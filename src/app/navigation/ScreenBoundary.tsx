import { useNavigation } from '@react-navigation/native'
import { Component, type PropsWithChildren } from 'react'
import { goBack } from '@/core/navigation/navigate'
import { captureException } from '@/core/reports'
import { LoadingFailed, Screen } from '@/ui'

/**
 * A screen that fails, or that a browser without a connection can't fetch, leaves the rest of the app as it is. The
 * parent can go back or try again.
 */
class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    captureException(error)
  }

  override render() {
    return this.state.hasFailed ? <Failure onRetry={() => this.setState({ hasFailed: false })} /> : this.props.children
  }
}

const Failure = ({ onRetry }: { onRetry: () => void }) => {
  const navigation = useNavigation()
  // Tabs are left by the bar below them.
  const hasWayBack = navigation.canGoBack() && navigation.getState()?.type !== 'tab'
  return (
    <Screen safeAreaEdges={['top']}>
      <LoadingFailed onRetry={onRetry} onBack={hasWayBack ? goBack : undefined} />
    </Screen>
  )
}

/** For the `screenLayout` of a navigator: every screen in a boundary of its own. */
export const inBoundary = ({ children }: PropsWithChildren) => <ScreenBoundary>{children}</ScreenBoundary>
