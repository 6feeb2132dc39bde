import { Component, type PropsWithChildren } from 'react'
import { FailedScreen } from '@/common/FailedScreen'
import { captureException } from '@/core/reports'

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
    return this.state.hasFailed ? (
      <FailedScreen onRetry={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    )
  }
}

/** For the `screenLayout` of a navigator: every screen in a boundary of its own. */
export const inBoundary = ({ children }: PropsWithChildren) => <ScreenBoundary>{children}</ScreenBoundary>
