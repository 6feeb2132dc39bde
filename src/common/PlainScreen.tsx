import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { goBack, resetRoot } from '@/core/navigation/navigate'
import { Routes } from '@/core/navigation/routes'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CentredPage, foodDrawings, Text } from '@/ui'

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
    <CentredPage Drawing={foodDrawings.carrot} circleSize={72}>
      <Text tx="common.inPreparation" style={styles.text} />
      {hasWayBack && <AeroButton variant="secondary" text={translate('spoken.back')} onPress={leave} />}
    </CentredPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
})
