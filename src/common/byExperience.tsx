import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { useOrvantaVersion } from '@/core/rest'
import { Loading, Screen } from '@/ui'

/** Nobody sees a page of the wrong experience while the baby's is not known yet. */
const Waiting = () => (
  <Screen contentContainerStyle={styles.waiting}>
    <Loading size="large" />
  </Screen>
)

/** A screen that has a form of its own for babies on the current experience and for those on the older one. */
export function byExperience(Current: ComponentType<object>, Older: ComponentType<object>): ComponentType<object> {
  return function ByExperience(props: object) {
    const version = useOrvantaVersion()
    const Shown = version === 'v3' ? Current : version ? Older : Waiting
    return <Shown {...props} />
  }
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } })
