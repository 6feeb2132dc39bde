import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { useKnownOrvantaVersion } from '@/core/rest'
import { Loading, Screen } from '@/ui'
import { FailedScreen } from './FailedScreen'

const Waiting = () => (
  <Screen contentContainerStyle={styles.waiting}>
    <Loading size="large" />
  </Screen>
)

/**
 * A screen that has a form of its own for babies on the current experience and for those on the older one. Nobody sees
 * the form of the wrong experience while the baby's is not known.
 */
export function byExperience(Current: ComponentType<object>, Older: ComponentType<object>): ComponentType<object> {
  return function ByExperience(props: object) {
    const version = useKnownOrvantaVersion()
    if (version.state === 'loading') return <Waiting />
    if (version.state === 'failed') return <FailedScreen onRetry={version.retry} />
    return version.data === 'v3' ? <Current {...props} /> : <Older {...props} />
  }
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } })
