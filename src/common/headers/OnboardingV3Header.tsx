/*
 * Draws a header with nothing but a back chevron, or an equally large gap on the first question.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Routes } from '@/core/navigation'
import { aeroTheme } from '@/ui'
import { BackChevron, BackSpace } from './BackChevron'

/** The questionnaire's header: a way back, except from its first question. */
export const OnboardingV3Header = ({ route }: Pick<NativeStackHeaderProps, 'route'>) => {
  // The header pads itself by the top inset to keep clear of the status bar.
  const { top } = useSafeAreaInsets()
  // The gap measures 24 like the chevron, so with a padding of 20 above and below the row stays 64
  // high and the page doesn't jump between questions.
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.row}>
        {route.name === Routes.onboardingV3ProfileGender ? (
          <BackSpace />
        ) : (
          <BackChevron color={aeroTheme.colors.iconPrimary} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 20, paddingLeft: 28 },
})
