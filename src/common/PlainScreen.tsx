import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { goBack, resetRoot } from '@/core/navigation/navigate'
import { Routes } from '@/core/navigation/routes'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, foodDrawings, Text } from '@/ui'

/** Holds the place of a screen that is still to come. */
export const PlainScreen = () => {
  const navigation = useNavigation()
  useLanguage()
  const inner = getFocusedRouteNameFromRoute(useRoute())
  const isTab = navigation.getState()?.type === 'tab'
  // Tabs are left by the bar below them, but a link to one of their inner pages may have hidden it.
  const hasWayBack = isTab ? inner !== undefined : navigation.canGoBack()
  const leave = () => (isTab ? resetRoot({ index: 0, routes: [{ name: Routes.tabs }] }) : goBack())
  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.circle}>
        <foodDrawings.carrot width={32} height={32} color={colors.brandPrimary} />
      </View>
      <Text tx="common.inPreparation" style={styles.text} />
      {hasWayBack && <AeroButton variant="secondary" text={translate('spoken.back')} onPress={leave} />}
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: colors.backgroundPrimary,
  },
  circle: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
})
