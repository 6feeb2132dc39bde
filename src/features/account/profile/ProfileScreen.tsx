/*
 * Puts the profile page together: banner, baby header, menu, and a dark lower part with session
 * buttons, links and the version. Whether someone is logged in decides between the header with a
 * sign-out button and the two ways to come in. Signing out starts the logout, moves the app to the
 * auth route, and then waits for the logout to end. Pulling the page down runs the refresh from
 * useProfileRefresh.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { OfflineBanner } from '@/common/OfflineBanner'
import { navigate, Routes, resetRoot } from '@/core/navigation'
import { isLoggedInSelector } from '@/core/session'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { useLanguage } from '@/i18n'
import { buildNumber, settings } from '@/platform'
import { Button, colors, RefreshControl, Screen, Text } from '@/ui'
import { askToSignOut } from '../auth/askToSignOut'
import { handleLogout } from '../auth/signOut'
import { FooterLinks } from './FooterLinks'
import { ProfileHeader } from './header/ProfileHeader'
import { ProfileMenu } from './menu/ProfileMenu'
import { SocialLinks } from './SocialLinks'
import { useProfileRefresh } from './useProfileRefresh'

export const ProfileScreen = () => {
  const isOffline = useAppSelector((state) => state.ui.isOffline)
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const [refreshing, refresh] = useProfileRefresh()
  useLanguage()
  return (
    <Screen
      variant="scroll"
      safeAreaEdges={['top']}
      contentContainerStyle={styles.page}
      ScrollViewProps={{ refreshControl: <RefreshControl refreshing={refreshing} onRefresh={refresh} /> }}
    >
      <OfflineBanner />
      {isLoggedIn && <ProfileHeader />}
      <ProfileMenu isOffline={isOffline} />
      <View style={styles.dark}>
        <View style={styles.buttons}>{isLoggedIn ? <SignOutButton /> : <ComeInButtons />}</View>
        <View style={styles.links}>
          <FooterLinks />
          <SocialLinks />
        </View>
        <Text variant="footnote" text={`${settings.VERSION_NUMBER_NEXT} (${buildNumber})`} style={styles.version} />
      </View>
    </Screen>
  )
}

/**
 * The press itself signs nobody out: askToSignOut receives signOut as a callback and decides
 * whether it runs.
 */
const SignOutButton = () => {
  const dispatch = useAppDispatch()
  const [disabled, setDisabled] = useState(false)
  const signOut = async () => {
    // Locked before the first wait, so a second press cannot start another logout while this one
    // runs.
    setDisabled(true)
    await whileBusy(async () => {
      // Started but not awaited yet: the promise is kept so that the reset below can happen while
      // the logout is still going on.
      const signedOut = dispatch(handleLogout({}))
      // Before the profile shows what it offers to strangers: whoever chose that would be led away again.
      resetRoot({ index: 0, routes: [{ name: Routes.auth }] })
      // Awaited inside whileBusy, so the busy state lasts until the logout has finished and not
      // just until the route has changed.
      await signedOut
    })
    setDisabled(false)
  }
  return (
    <Button
      tx="common.signOut"
      variant="secondary"
      disabled={disabled}
      onPress={() => askToSignOut(signOut)}
      containerStyleSx={wide}
    />
  )
}

const ComeInButtons = () => (
  <>
    <Button
      tx="common.logIn"
      variant="secondary"
      onPress={() => navigate(Routes.auth, { screen: Routes.login })}
      containerStyleSx={wide}
    />
    <Button
      tx="common.signUp"
      variant="secondary"
      onPress={() => navigate(Routes.auth, { screen: Routes.createAccount })}
      containerStyleSx={wide}
    />
  </>
)

/**
 * Shared by all three buttons, so signing out is as wide as logging in. The two side by side take
 * 130 + 16 + 130 = 276 points.
 */
const wide = { flexGrow: 0, flexBasis: 130 } as const

/**
 * Both page and dark grow, so on a tall screen the dark part reaches the bottom edge and
 * space-between spreads its three blocks. When the content is taller than the screen, the gap of
 * 24 still keeps them apart.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  dark: {
    flexGrow: 1,
    justifyContent: 'space-between',
    padding: 24,
    gap: 24,
    backgroundColor: colors.backgroundPrimary,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  links: { gap: 16 },
  version: { color: colors.textContrast, textAlign: 'center' },
})
