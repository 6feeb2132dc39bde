/*
 * Turns an email and password into a signed-in store. Control runs in a fixed order: wait for a
 * pending sign-out, open the session at the identity provider, store its tokens and groups, then
 * load the user and settle which baby is active. The loading flag covers the whole run. A failure
 * after the tokens are stored also resets user and auth, and a failure at any step is captured and
 * becomes the thunk's rejection.
 */
import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit'
import { foodSearch } from '@/content/state'
import { captureException, identifyUser, mixpanelGetPeople, setCustomerUserId } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { askNow, babiesApi, stagesApi } from '@/core/rest'
import {
  resetAuth,
  resetBabies,
  resetUser,
  setActiveBabyId,
  setIdentified,
  setIsLoading,
  setIsReady,
  setTokens,
  setUser,
} from '@/core/session'
import { persistor, setCognitoGroups } from '@/core/store'
import { AVATARS } from '@/model/babies'
import { getDeviceId, identity, tellOtherTabs } from '@/platform'
import { untilSignedOut } from './signOut'
import { UserAuthException } from './UserAuthException'

type Credentials = { email: string; password: string }
type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>

/**
 * Outcomes other than 'signed-in' throw before the tokens are read. An ID token and a current user
 * are both required, while missing groups become an empty list.
 */
async function openSession({ email, password }: Credentials) {
  const outcome = await identity.signIn(email, password)
  if (outcome === 'new-password-required') throw new UserAuthException('NEW_PASSWORD_REQUIRED')
  if (outcome !== 'signed-in') throw new UserAuthException('NO_USER_SESSION_FOUND_IN_COGNITO')
  const [tokens, user] = await Promise.all([identity.tokens(), identity.currentUser()])
  if (!tokens?.idToken || !user) throw new UserAuthException('NO_SESSION_TOKENS_FOUND_IN_COGNITO')
  return { id: user.userId, idToken: tokens.idToken, accessToken: tokens.accessToken, groups: tokens.groups ?? [] }
}

async function readUser(id: string) {
  const [attributes, uniqueDeviceId] = await Promise.all([identity.attributes(), getDeviceId()])
  return {
    id,
    wpId: attributes['custom:wpId'] ?? null,
    firstName: attributes.given_name ?? null,
    lastName: attributes.family_name ?? null,
    email: attributes.email ?? null,
    uniqueDeviceId,
  }
}

/** An account without a baby gets a first one, whose name and birth date the questionnaire fills in. */
async function activateFirstBaby(dispatch: Dispatch): Promise<{ isNewUser: boolean }> {
  // The cache may still hold the list of whoever was signed in before.
  const askForBabies = () => dispatch(askNow(babiesApi.endpoints.getBabies, undefined)).unwrap()
  // A failed request throws here through `unwrap`, so it can't pass for an empty account and lead
  // to a surplus baby.
  const babies = await askForBabies()
  const isNewUser = Array.isArray(babies) && babies.length === 0
  if (isNewUser) {
    const [{ icon, color: colour }] = AVATARS
    const baby = await dispatch(
      stagesApi.endpoints.createBabyV3.initiate({ name: '', dob: '', icon, colour }, { track: false }),
    ).unwrap()
    // The new baby's own id comes first. If the answer has none, the list is asked for again and
    // its first entry is taken, or null if it is still empty.
    dispatch(setActiveBabyId(baby.id ?? (await askForBabies())[0] ?? null))
  } else {
    dispatch(setActiveBabyId(babies[0] ?? null))
  }
  return { isNewUser }
}

async function enter({ email }: Credentials, id: string, dispatch: Dispatch) {
  // The attributes are read before anything is dispatched, so a failure here leaves no half-filled
  // user in the store.
  const user = await readUser(id)
  const isIdentified = await attempt(() => identifyUser(user))
  await attempt(() => setCustomerUserId(id))
  await attempt(() => mixpanelGetPeople().set({ $email: email.toLowerCase(), 'User ID': id }))
  dispatch(foodSearch.setShowSuggestions(false))
  dispatch(setUser(user))
  dispatch(setIsReady(true))
  // Where it failed, the tabs try again.
  dispatch(setIdentified(isIdentified))
  return activateFirstBaby(dispatch)
}

/** Rejects with the failure itself: the screens read its `code` and `message`. */
export const authenticate = createAsyncThunk(
  'auth/authenticate',
  async (credentials: Credentials, { dispatch, rejectWithValue }) => {
    dispatch(setIsLoading(true))
    try {
      await untilSignedOut()
      const { id, groups, idToken, accessToken } = await openSession(credentials)
      // The previous account's babies go before the new tokens arrive, so the two never stand in
      // the store together.
      dispatch(resetBabies())
      dispatch(setTokens({ idToken, accessToken, refreshToken: accessToken }))
      dispatch(setCognitoGroups(groups))
      try {
        const outcome = await enter(credentials, id, dispatch)
        // The sign-in doesn't wait for the device to be written, but the other tabs do: they are
        // told once the flush is through.
        void persistor.flush().then(tellOtherTabs)
        return outcome
      } catch (error) {
        // With the tokens kept, the next start would open the tabs without a baby.
        dispatch(resetUser())
        dispatch(resetAuth())
        // Thrown on to the outer catch, which captures it once and rejects.
        throw error
      }
    } catch (error) {
      captureException(error)
      return rejectWithValue(error)
    } finally {
      dispatch(setIsLoading(false))
    }
  },
)
