/*
 * Draws the onboarding header with its title, back chevron and progress track, and reports the app
 * being put away while the header is mounted. The route's name ties these together: it picks the
 * width of the track's fill, stands in for a missing title and goes along with the report.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackChevron, BackSpace } from '@/common/headers/BackChevron'
import { Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { Text, tw } from '@/ui'

/** Where on the way to the first baby each screen stands. */
const progress: Record<string, `${number}%`> = { [Routes.createAccount]: '12.5%' }

/** Parents who put the app away halfway are counted; one who only looks at a notification isn't. */
function useCountingLeavers(screen: string) {
  useEffect(() => {
    // Starts from the state at mount, so the first change already has something to be compared
    // with.
    let last = AppState.currentState
    const subscription = AppState.addEventListener('change', (state) => {
      if (last === 'active' && state === 'background') {
        trackMixpanel(MIXPANEL_EVENTS.CloseAppDuringOnboarding, { screen })
      }
      last = state
    })
    // Without this, a change of screen would leave the old listener behind, and one leaving would
    // be counted twice.
    return () => subscription.remove()
  }, [screen])
}

/**
 * A route that `progress` doesn't list gets a fill of width 0.
 */
export const OnboardingHeader = ({ route, options }: Pick<NativeStackHeaderProps, 'route' | 'options'>) => {
  const { top } = useSafeAreaInsets()
  // A missing option counts as having a way back, while an explicit false stays false. The chevron
  // and the `BackSpace` after the title come and go together.
  const hasBack = options.headerBackVisible ?? true
  useCountingLeavers(route.name)
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        {hasBack ? <BackChevron /> : null}
        <Text
          accessibilityRole="header"
          text={options.title || route.name}
          style={[tw('flex-1 font-sofia-bold text-normal text-primary text-center')]}
        />
        {hasBack ? <BackSpace /> : null}
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: progress[route.name] ?? 0 }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 20 },
  track: { height: 2, backgroundColor: '#E5E5E5' },
  fill: { height: 2, backgroundColor: '#FFB715' },
})
