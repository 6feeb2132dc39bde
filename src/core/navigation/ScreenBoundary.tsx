import { useNavigation } from '@react-navigation/native'
import { Component, type PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { captureException } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { Icon, LoadingFailed, Screen } from '@/ui'
import { goBack } from './navigate'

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
  useLanguage()
  // Tabs are left by the bar below them.
  const hasWayBack = navigation.canGoBack() && navigation.getState()?.type !== 'tab'
  return (
    <Screen safeAreaEdges={['top']}>
      {hasWayBack && (
        <Icon
          icon="back"
          size={18}
          aria-label={translate('spoken.back')}
          onPress={goBack}
          containerStyle={styles.back}
        />
      )}
      <LoadingFailed onRetry={onRetry} />
    </Screen>
  )
}

/** For the `screenLayout` of a navigator: every screen in a boundary of its own. */
export const inBoundary = ({ children }: PropsWithChildren) => <ScreenBoundary>{children}</ScreenBoundary>

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start', padding: 16 } })
