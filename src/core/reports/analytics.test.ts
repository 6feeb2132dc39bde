/*
 * Drives the reporting functions through to the mocked recorder and compares what reaches it, so
 * names, properties and order are checked as the vendors would get them. The helpers in the
 * reports read the language from the provided store, the birth date from the fast storage and the
 * one-time marks from the device storage. All three outlive a single test, which is why they are
 * renewed before each one.
 */
import { configureStore } from '@reduxjs/toolkit'
import type { AppStore } from '@/core/store'
import { provideStore, store } from '@/core/store/access'
import { setSelectedLanguage, settingsReducer } from '@/core/store/settings/slice'
import { deviceStorage, fastStorage } from '@/platform'
import { record } from '@/platform/reporting/recorder'
import { identifyUser, logAppOpen } from './analytics'
import { babyAttributes } from './babyAttributes'
import { BRAZE_EVENTS } from './events/braze'
import { MIXPANEL_EVENTS } from './events/mixpanel'
import { POSTHOG_EVENTS } from './events/posthog'
import { trackAddFavourite, trackRemoveFavourite } from './mixpanel'
import { ACTIVE_BABY_DOB_STORAGE_KEY, trackPostHog, trackPostHogOnce } from './posthog'

const sent = () => jest.mocked(record).mock.calls.map(([call]) => call)

beforeEach(async () => {
  jest.mocked(record).mockClear()
  fastStorage.clear()
  await deviceStorage.clear()
  // Only the settings slice is mounted, as the tracking properties read nothing else from the
  // state; hence the cast.
  provideStore(configureStore({ reducer: { persistedSettings: settingsReducer } }) as unknown as AppStore)
})

it('keeps the irregular names that the reports of the services are built on', () => {
  expect([
    MIXPANEL_EVENTS.TrackedItem,
    MIXPANEL_EVENTS.ForgotPassword,
    MIXPANEL_EVENTS.BabyDob,
    POSTHOG_EVENTS.babyAdded,
    POSTHOG_EVENTS.foodServeAgeClicked,
    BRAZE_EVENTS.Clicked_on_switch_to_new_version,
  ]).toEqual([
    'Tracked item',
    'Forgot_Password',
    'Baby DOB',
    'BABY_ADDED',
    'food_serve-age_clicked',
    'Clicked on "switch to new version"',
  ])
})

it('sends product events with the language and the age of the baby, and the caller has the last word', () => {
  // The clock stands still so that the ages can be exact: from 31 August to 10 March are 191 days
  // and 6 full months.
  jest.useFakeTimers({ now: new Date('2025-03-10T12:00:00') })
  trackPostHog('before')
  store.dispatch(setSelectedLanguage('es'))
  fastStorage.saveString(ACTIVE_BABY_DOB_STORAGE_KEY, '2024-08-31')
  // The years would come out as 0, but the caller's properties are spread last and replace them.
  trackPostHog('after', { babyAgeYears: 'under one' })
  jest.useRealTimers()
  expect(sent().map(({ properties }) => properties)).toEqual([
    {},
    { appLanguage: 'es', babyAgeDays: 191, babyAgeMonths: 6, babyAgeYears: 'under one' },
  ])
})

it('sends a one-time event once, also where only its older mark is left', async () => {
  expect(await logAppOpen()).toBe(true)
  expect(await logAppOpen()).toBe(false)
  // This mark has the older prefix, and finding it is enough for the event to count as sent.
  await deviceStorage.setItem('AMP_ONE_TIME_EVENT_EXPERIENCE_VERSION_SELECTED', 'true')
  expect(await trackPostHogOnce(POSTHOG_EVENTS.experienceVersionSelected)).toBe(false)
  // Not on the list of one-time events, so it is turned down before any mark is read.
  expect(await trackPostHogOnce(POSTHOG_EVENTS.foodLogged)).toBe(false)
  expect(sent().map(({ name }) => name)).toEqual(['FIRST_APP_OPENED'])
})

// An address of blanks is empty once trimmed, so the id takes its place.
it.each([
  ['Lia@Example.test', 'lia@example.test'],
  ['  ', 'user-1'],
])('identifies the parent with the e-mail "%s" as %s', async (email, identity) => {
  await identifyUser({ id: 'user-1', email })
  expect(sent().find(({ sink }) => sink === 'mixpanel')?.name).toBe(identity)
})

it('names a favourite in lower case, or says that it has no title', () => {
  // Each call leaves two records: the event, then the change of the running total in the profile.
  trackAddFavourite('Sweet Potato')
  trackRemoveFavourite('')
  expect(sent().map(({ name, properties }) => [name, properties])).toEqual([
    ['Favourite', { Type: 'add', Food_Name: 'sweet potato' }],
    ['Total Favourites', { amount: 1 }],
    ['Favourite', { Type: 'remove', Food_Name: 'No food title' }],
    ['Total Favourites', { amount: -1 }],
  ])
})

describe('the babies that the vendors know', () => {
  const baby = (name: string, dob = '2024-08-31') => ({ name, dob })

  it('are the first five with a birth date, and null where there is none', () => {
    // Ada's date can't be parsed, so she is dropped and the third baby moves up to place 2 without
    // leaving a gap.
    expect(babyAttributes([baby('Lia'), baby('Ada', 'soon'), baby('', '2025-01-02')])).toEqual({
      baby_1: '2024-08-31',
      baby_1_name: 'Lia',
      baby_2: '2025-01-02',
      baby_2_name: null,
      ...Object.fromEntries(
        [3, 4, 5].flatMap((place) => [`baby_${place}`, `baby_${place}_name`]).map((name) => [name, null]),
      ),
    })
    // Seven babies still fill five places with two keys each.
    expect(Object.keys(babyAttributes('abcdefg'.split('').map((name) => baby(name))) ?? {})).toHaveLength(10)
  })

  it('are none while the first has no name or birth date yet', () => {
    // Ada is complete, but only the first baby decides whether there is anything to tell.
    expect(babyAttributes([baby('Lia', ''), baby('Ada')])).toBeUndefined()
    expect(babyAttributes([])).toBeUndefined()
  })
})
