/*
 * Draws the page from its two texts and offers two ways to the sign-in stack. Both navigate by
 * name instead of going back, because the expired-session screen is opened as the only route and
 * has nothing below it. The chevron leaves the choice of screen to the stack, while the button
 * asks for the login itself.
 */
import { StyleSheet, View } from 'react-native'
import { BackChevron } from '@/common/headers/BackChevron'
import { navigate } from '@/core/navigation/navigate'
import { Routes } from '@/core/navigation/routes'
import { translate } from '@/i18n'
import { Screen, Text, TwButton, tw } from '@/ui'

/**
 * Both are shown as given, so translating them is up to the caller.
 */
type Props = { title: string; line: string }

/** What both error screens show: why the parent is signed out, and the ways back in. */
export const SessionEnded = ({ title, line }: Props) => (
  <Screen safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.frame}>
    <View style={styles.back}>
      <BackChevron onPress={() => navigate(Routes.auth)} />
    </View>
    <View style={styles.body}>
      <Text style={tw('font-sofia-bold text-xl text-primary text-center')} text={title} />
      <Text style={tw('font-sofia-medium text-base text-primary text-center')} text={line} />
      <View style={styles.button}>
        <TwButton variant="primary" width={120} onPress={() => navigate(Routes.auth, { screen: Routes.login })}>
          {translate('common.signIn')}
        </TwButton>
      </View>
    </View>
  </Screen>
)

const styles = StyleSheet.create({
  frame: { flex: 1 },
  back: { alignSelf: 'flex-start', margin: 16 },
  button: { flexDirection: 'row', marginTop: 16 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 32 },
})
