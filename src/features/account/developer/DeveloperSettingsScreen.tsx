/*
 * Gives developers a page to change stored settings, clear local data and look at the app's
 * current state. The rows of actions dispatch to the store or clear storage. The facts below read
 * the same store, so a changed flag shows there at once, next to the device id, which is fetched
 * separately. The logs at the end come from the store's devMode part.
 */
import { useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { OfflineBanner } from '@/common/OfflineBanner'
import { isLoggedInSelector } from '@/core/session'
import {
  persistor,
  setAcceptedDisclaimer,
  setOffline,
  setSeenFoodAgeDisclaimer,
  store,
  useAppDispatch,
  useAppSelector,
} from '@/core/store'
import { useLanguage } from '@/i18n'
import { alert, fastStorage, getDeviceId, settings } from '@/platform'
import { colors, Screen, Text, tw, useHeader, useWalkthroughContext, WalkthroughProvider } from '@/ui'
import { MenuListItem } from '../profile/menu/MenuListItem'
import { Log } from './Log'
import { StateTree } from './StateTree'

/** The state in memory stays, and is stored again at its next change. */
async function purge() {
  // The steps run one after the other, and the alert comes last, so it appears only when both
  // stores were cleared.
  await persistor.purge()
  await fastStorage.clear()
  alert({ title: 'local state purged' })
}

export const DeveloperSettingsScreen = () => {
  useLanguage()
  useHeader({ title: 'Developer Settings', leftIcon: 'back' })
  return (
    <Screen
      variant="scroll"
      safeAreaEdges={['bottom']}
      contentContainerStyle={styles.page}
      ScrollViewProps={{ showsVerticalScrollIndicator: false }}
    >
      <OfflineBanner />
      <Text tx="common.notifications" style={styles.section} />
      <Text tx="common.reduxState" style={styles.section} />
      <Actions />
      <Facts />
      <Logs />
    </Screen>
  )
}

const Actions = () => {
  const dispatch = useAppDispatch()
  // Each entry is spread into a menu row, and its text doubles as the React key, so two entries
  // must not share a text.
  const actions = [
    // A failed purge says nothing: the alert is missing.
    { text: 'Purge local state (restart required)', onPress: () => void purge().catch(() => {}) },
    // The stored value is the accepted version; none is the same as not accepted.
    { text: 'Reset Disclaimer', onPress: () => dispatch(setAcceptedDisclaimer(0)) },
    { text: 'Set Disclaimer to TRUE', onPress: () => dispatch(setAcceptedDisclaimer(1)) },
    { text: 'Set Offline to TRUE', onPress: () => dispatch(setOffline(true)) },
    { text: 'Set Offline to FALSE', onPress: () => dispatch(setOffline(false)) },
    { text: 'Set Seen Food Age Disclaimer to FALSE', onPress: () => dispatch(setSeenFoodAgeDisclaimer(false)) },
    { text: 'Set Seen Food Age Disclaimer to TRUE', onPress: () => dispatch(setSeenFoodAgeDisclaimer(true)) },
  ]
  return (
    <>
      {actions.map((action) => (
        <MenuListItem key={action.text} chevronVisibility={false} {...action} />
      ))}
      <WalkthroughProvider section="navigation">
        <ResetWalkthrough />
      </WalkthroughProvider>
    </>
  )
}

/**
 * A component of its own because the context hook must run below the provider. Actions renders
 * that provider, so calling the hook there would not find it.
 */
const ResetWalkthrough = () => {
  const { handleReset } = useWalkthroughContext()
  return (
    <MenuListItem
      text="Reset Walkthrough (restart required)"
      chevronVisibility={false}
      onPress={() => {
        handleReset()
        alert({ title: 'Walkthrough state cleared\nPlease restart the app' })
      }}
    />
  )
}

const Facts = () => {
  // Subscribes to the whole state rather than a part of it, since the tree below shows all of it.
  // Every change of the state therefore renders this section again.
  const state = useSyncExternalStore(store.subscribe, store.getState)
  const [deviceId, setDeviceId] = useState('')
  // Runs once per mount. The id row stays blank until the promise resolves, and also when it
  // yields no id or rejects; the empty handler keeps a rejection from going unhandled.
  useEffect(() => {
    getDeviceId().then(
      (id) => setDeviceId(id ?? ''),
      () => {},
    )
  }, [])
  const { acceptedDisclaimer, seenFoodAgeDisclaimer } = state.persistedSettings
  // The user row prefers wpId and falls back to id. The row labelled as auth token prints just
  // true or false for being logged in, not the token itself.
  return (
    <View style={styles.facts}>
      <TextRow label="Unique Device ID: " value={deviceId} />
      <TextRow label="User ID: " value={state.user.wpId ?? state.user.id ?? ''} />
      <TextRow label="Auth token: " value={String(isLoggedInSelector(state))} />
      <TextRow label="Accepted disclaimer: " value={String(acceptedDisclaimer)} />
      <TextRow label="Seen food age disclaimer: " value={String(seenFoodAgeDisclaimer)} />
      <TextRow label="AWS_API_BASE_URL: " value={settings.AWS_API_BASE_URL} />
      <StateTree value={state} />
    </View>
  )
}

/**
 * Takes text only, which is why the callers wrap flags and numbers in String: React would render a
 * bare false as nothing. The outer Text is selectable, so a value can be copied along with its
 * label.
 */
const TextRow = ({ label, value }: { label: string; value: string }) => (
  <Text selectable style={tw('font-sofia-medium text-sm text-primary')}>
    <Text text={label} style={tw('font-sofia-bold')} />
    {value}
  </Text>
)

const Logs = () => {
  // The list may be absent, in which case the heading stands alone.
  const logs = useAppSelector((state) => state.devMode.logs)
  return (
    <View style={styles.logs}>
      <Text text="Logs" style={styles.heading} />
      {logs?.map((log) => (
        <Log key={log.createdAt.getTime()} log={log} />
      ))}
    </View>
  )
}

/**
 * Both page and logs grow, so the background of the logs fills what is left of a screen that the
 * content doesn't fill.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  section: { padding: 16, borderBottomWidth: 1, borderColor: colors.border },
  facts: { padding: 16, gap: 8 },
  logs: { flexGrow: 1, padding: 16, backgroundColor: colors.backgroundPrimary },
  heading: {
    fontSize: 22,
    lineHeight: 30,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#FFFFFF',
    color: '#FFFFFF',
  },
})
