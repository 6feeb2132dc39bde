import { Component, type PropsWithChildren } from 'react'
import { FailedScreen } from '@/common/FailedScreen'
import { cachedSearchApi } from '@/content/state'
import { ScreenNotLoaded } from '@/core/navigation'
import { captureException } from '@/core/reports'
import { refetchAll, untilAnswered } from '@/core/rest'
import { store } from '@/core/store'
import { KeptFresh } from './KeptFresh'

/** What broke a screen may lie in an answer and would break it again. Without a connection what is known is all there is. */
async function forgetAnswers() {
  if (store.getState().ui.isOffline) return
  store.dispatch(cachedSearchApi.util.resetApiState())
  await store.dispatch(refetchAll())
}

/**
 * A screen that fails, or that a browser without a connection can't fetch, leaves the rest of the app as it is. The
 * parent can go back or try again; one that couldn't be fetched comes by itself once it can.
 */
class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  private stopLoading?: () => void

  override componentDidCatch(error: unknown) {
    captureException(error)
    this.stopLoading?.()
    if (error instanceof ScreenNotLoaded) this.stopLoading = untilAnswered(error.load, this.draw)
  }

  override componentWillUnmount() {
    this.stopLoading?.()
  }

  private draw = () => this.setState({ hasFailed: false })

  private retry = async () => {
    await forgetAnswers()
    this.draw()
  }

  override render() {
    return this.state.hasFailed ? <FailedScreen onRetry={this.retry} /> : this.props.children
  }
}

/** For the `screenLayout` of a navigator: every screen in a boundary of its own. */
export const inBoundary = ({ children }: PropsWithChildren) => (
  <ScreenBoundary>
    <KeptFresh>{children}</KeptFresh>
  </ScreenBoundary>
)
