/*
 * Two components that draw nothing tell product analytics and messaging who is signed in. Both
 * share one hook, which gathers the user and babies from the store and hands them to a sender. The
 * senders use stored marks, one per service, kind and user, so that attributes aren't sent again
 * at each start. The messaging component also waits a moment before its first report and follows
 * the link that launched the app.
 */
import { useEffect, useState } from 'react'
import { navigationRef } from '@/core/navigation/navigate'
import { babyAttributes } from '@/core/reports/babyAttributes'
import { identifyPostHogUser, setPostHogUserProperties } from '@/core/reports/posthog'
import { syncedMark } from '@/core/reports/syncedMarks'
import { babiesApi } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { useAppSelector } from '@/core/store'
import { openLink, readFlag, writeFlag } from '@/platform'
import { messaging } from '@/platform/reporting'

type KnownUser = {
  id: string
  email: string | null
  firstName: string | null
  babies: readonly { name: string; dob: string }[]
}

const SETTLING_MS = 1000

/**
 * The mark is written after sending, so a send that throws leaves none and is tried at the next
 * call.
 */
async function once(mark: string, send: () => void): Promise<void> {
  if (await readFlag(mark)) return
  send()
  await writeFlag(mark, true)
}

/** Tells a service who is signed in, again whenever the user or the account's babies change. */
function useTellingWhoIsSignedIn(tell: (user: KnownUser) => Promise<void>, isReady = true): void {
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const { id, email, firstName } = useAppSelector((state) => state.user)
  const isDrawn = useAppSelector(({ ui }) => ui.isFirstTabDrawn)
  // The babies are asked for only once the first tab is drawn. Until they are there the effect
  // reports an empty list, and it runs again when they come.
  const { currentData: babies } = babiesApi.useGetBabiesDataQuery(undefined, { skip: !isDrawn })

  useEffect(() => {
    if (!isReady || !isLoggedIn || !id) return
    tell({ id, email, firstName, babies: babies ?? [] }).catch(() => {
      // What hasn't been marked as sent is sent with the next change or start.
    })
  }, [tell, isReady, isLoggedIn, id, email, firstName, babies])
}

async function tellProductAnalytics({ id, email, firstName, babies }: KnownUser): Promise<void> {
  identifyPostHogUser({ id, email })
  await once(syncedMark('posthog', 'attributes', id), () =>
    setPostHogUserProperties({ external_id: id, email: email || undefined, first_name: firstName || undefined }),
  )
  const attributes = babyAttributes(babies)
  // Without attributes no mark is set, so babies that arrive later are still sent.
  if (attributes) await once(syncedMark('posthog', 'babies', id), () => setPostHogUserProperties(attributes))
}

async function tellMessaging({ id, email, firstName, babies }: KnownUser): Promise<void> {
  messaging.changeUser(id)
  // Waits for both values: marking the set with one of them missing would keep the other from
  // being sent later.
  if (email && firstName) {
    await once(syncedMark('braze', 'attributes', id), () => {
      messaging.setEmail(email)
      messaging.setFirstName(firstName)
      messaging.setCustomUserAttribute('external_id', id)
    })
  }
  const attributes = babyAttributes(babies)
  if (!attributes) return
  await once(syncedMark('braze', 'babies', id), () => {
    for (const [name, value] of Object.entries(attributes)) messaging.setCustomUserAttribute(name, value)
  })
}

export const PostHogInitializer = () => {
  useTellingWhoIsSignedIn(tellProductAnalytics)
  return null
}

const settled = () => new Promise((resolve) => setTimeout(resolve, SETTLING_MS))

/** The link of a push notification that opened the app leads to its screen once there is a navigator to show it. */
async function followLaunchLink(): Promise<void> {
  const link = await messaging.getLaunchLink()
  if (!link) return
  await settled()
  // Asked after the wait, because the navigator may not be mounted when the link arrives. If it
  // still isn't, the link is dropped.
  if (navigationRef.isReady()) await openLink(link)
}

export const BrazeInitializer = () => {
  const [isReady, setIsReady] = useState(false)
  useTellingWhoIsSignedIn(tellMessaging, isReady)

  useEffect(() => {
    void settled().then(() => setIsReady(true))
    messaging.requestPushPermission()
    followLaunchLink().catch(() => {
      // Without the link the app opens where it always does.
    })
  }, [])
  return null
}
