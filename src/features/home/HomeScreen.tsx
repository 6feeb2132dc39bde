/*
 * Puts the offline banner above the home that fits the baby's experience, and reports which
 * version that is.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { byExperience } from '@/common/byExperience'
import { OfflineBanner } from '@/common/OfflineBanner'
import { POSTHOG_EVENTS, trackPostHogOnce } from '@/core/reports'
import { useOrvantaVersion } from '@/core/rest'
import { homes } from './homes'

/**
 * Made once, outside the component; a new component on each render would remount the whole home.
 */
const Content = byExperience(homes.v3, homes.v2)

/** The first page of the app. */
export function HomeScreen() {
  const version = useOrvantaVersion()
  useEffect(() => {
    if (version) trackPostHogOnce(POSTHOG_EVENTS.experienceVersionSelected, { version })
  }, [version])
  return (
    <View style={styles.page}>
      <OfflineBanner />
      <Content />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
