import { createAsyncThunk } from '@reduxjs/toolkit'
import { cachedSearchApi } from '@/content/state'
import { resetPostHog } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { apiSlice } from '@/core/rest'
import { resetAuth, resetBabies, resetUser } from '@/core/session'
import { persistor } from '@/core/store'
import { deviceStorage, fastStorage, identity, secureStorage, tellOtherTabs } from '@/platform'

let current: Promise<unknown> = Promise.resolve()

/** A sign-in waits for this, or the sign-out's last steps would wipe it. */
export const untilSignedOut = () => current

/**
 * Leaves the device signed out at once, and the provider is told afterwards: the app may be closed right now, and nobody
 * waits for an answer that may never come. What isn't the account's own stays, such as the language. Each caller decides
 * where the parent lands.
 */
export const handleLogout = createAsyncThunk('user/handleLogout', (_: unknown, { dispatch }) => {
  async function forget() {
    dispatch(resetUser())
    dispatch(resetBabies())
    dispatch(apiSlice.util.resetApiState())
    dispatch(cachedSearchApi.util.resetApiState())
    dispatch(resetAuth())
    // Answers to requests that were under way may still come in.
    requestAnimationFrame(() => dispatch(apiSlice.util.resetApiState()))
    // A full phone takes no change, and would sign the parent in again.
    await attempt(() => secureStorage.removeItem('persist:auth'))
    await attempt(() => fastStorage.clear())
    await attempt(() => deviceStorage.clear())
    // What was reset and what stays both have to reach the device.
    await attempt(() => persistor.flush())
    tellOtherTabs()
  }
  async function sayGoodbye() {
    await attempt(() => identity.signOut())
    await attempt(() => secureStorage.clear())
    await attempt(resetPostHog)
  }
  const forgotten = forget()
  const work = forgotten.then(sayGoodbye)
  current = Promise.all([current, work])
  return forgotten
})
