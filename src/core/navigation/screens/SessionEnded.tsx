/*
 * Renders a full page with a title, a line of text, a back button and a sign-in button. The texts
 * come from the calling screen; whether somebody is signed in comes from the store and decides
 * only where the back button leads. The sign-in button opens the login screen inside the auth
 * stack in either case.
 */
import { StyleSheet, View } from 'react-native'
import { isLoggedInSelector } from '@/account/session'
import { useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { Icon, Screen, Text, TouchableOpacity, TwButton, tw } from '@/ui'
import { goBack, navigate } from '../navigate'
import { Routes } from '../routes'

type Props = { title: string; line: string }

/** What both error screens show: why the parent is signed out, and the way back in. */
export const SessionEnded = ({ title, line }: Props) => {
  // Read from the store while rendering, so the back button follows a session that changes while
  // the page is open.
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  // With nobody signed in the tabs below lead nowhere.
  const leave = () => (isLoggedIn ? goBack() : navigate(Routes.auth))
  return (
    <Screen safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.frame}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('spoken.back')}
        onPress={leave}
        style={styles.back}
      >
        <Icon icon="chevronLeft" size={24} />
      </TouchableOpacity>
      <View style={styles.body}>
        <Text style={tw('font-sofia-bold text-xl text-primary text-center')} text={title} />
        <Text style={tw('font-sofia-medium text-base text-primary text-center')} text={line} />
        <View style={styles.button}>
          <TwButton variant="primary" width={160} onPress={() => navigate(Routes.auth, { screen: Routes.login })}>
            {translate('common.signIn')}
          </TwButton>
        </View>
      </View>
    </Screen>
  )
}

/**
 * The back button is 44 by 44 around an icon of 24, which leaves 10 to touch on each side. `flex:
 * 1` gives the body the height that remains, and the texts are centred in that.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  back: { width: 44, height: 44, marginLeft: 12, alignItems: 'center', justifyContent: 'center' },
  button: { flexDirection: 'row' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
})
