import { createMigrate, type MigrationManifest, type PersistedState } from 'redux-persist'
import { isLanguage } from '@/i18n'

type Entry = Record<string, unknown>
type Stored = Record<string, Entry | undefined>
type Step = (state: Stored) => Stored

const same: Step = (state) => state
const set =
  (entry: string, field: string, value: unknown): Step =>
  (state) => ({ ...state, [entry]: { ...state[entry], [field]: value } })
const replace =
  (entry: string, value: Entry): Step =>
  (state) => ({ ...state, [entry]: value })
const all =
  (...steps: Step[]): Step =>
  (state) =>
    steps.reduce((current, step) => step(current), state)
const remove =
  (entry: string): Step =>
  ({ [entry]: _, ...rest }) =>
    rest
/** Settings once lived among the interface's state, which is no longer stored. */
const moveToSettings =
  (fields: Entry): Step =>
  (state) => {
    const moved = Object.entries(fields).map(([field, missing]) => [field, state.ui?.[field] ?? missing])
    return { ...state, persistedSettings: { ...state.persistedSettings, ...Object.fromEntries(moved) } }
  }

/** Step N, counted from 0, brings a state stored by version N - 1 to version N. New ones are added at the end. */
const steps: Record<string, Step> = {
  'the first version': same,
  'the strip that tells of a lost connection is open': set('ui', 'expandOfflineBanner', true),
  'the note about the age for foods is still to be read': set('ui', 'seenFoodAgeDisclaimer', false),
  'no food of the day is known': set('ui', 'foodOfTheDay', null),
  'analytics doesn’t know the parent': set('user', 'identified', false),
  'searches have an order': all(set('search', 'sortOptions', {}), set('search', 'activeSort', {})),
  'the parent has an id': set('user', 'id', null),
  'the device has an id': set('user', 'uniqueDeviceId', null),
  'common allergens are loaded anew': replace('commonAllergens', {
    items: [],
    isReady: false,
    isFetching: false,
    errors: null,
  }),
  'common allergens have an order': all(
    set('commonAllergens', 'sortOptions', {}),
    set('commonAllergens', 'activeSort', {}),
  ),
  'the tray of the header is closed': set('ui', 'headerTrayVisible', false),
  'milestones are kept for each baby': replace('milestones', { byBabyId: {}, isReady: false }),
  'no babies are being loaded': set('babies', 'isFetching', false),
  'notifications are kept by name': replace('notifications', { byName: {} }),
  'the parent may have an id of the website': set('user', 'wpId', null),
  'the service can be chosen': set('ui', 'useAWS', false),
  'the present service is the one in use': set('ui', 'useAWS', true),
  'a language is still to be chosen': set('ui', 'selectedLanguage', null),
  'no logs are being loaded': set('tracker', 'setIsFetching', false),
  'no sign-in is under way': set('auth', 'isLoading', false),
  'favourites are answers of the service': remove('favourites'),
  'a version without a change': same,
  'settings have an entry of their own': moveToSettings({
    isOffline: false,
    acceptedDisclaimer: 0,
    selectedLanguage: null,
    seenFoodAgeDisclaimer: false,
    expandOfflineBanner: true,
  }),
  'the food of the day is among the settings': moveToSettings({ foodOfTheDay: null }),
}

const migrations = Object.fromEntries(
  Object.values(steps).map((step, version) => [
    version,
    (state: PersistedState) => step(state as unknown as Stored) as unknown as PersistedState,
  ]),
) as MigrationManifest

export const STATE_VERSION = Object.keys(steps).length - 1

/**
 * What another version has stored may not be known here: a language that this one doesn't speak, and that no food is
 * dangerous, which earlier ones said until the content store had answered. Nothing after this has to ask.
 */
const onlyKnown: Step = (state) => {
  const { persistedSettings: settings } = state
  if (!settings) return state
  const { selectedLanguage, highRiskFoodsIds } = settings
  const known = {
    selectedLanguage: isLanguage(selectedLanguage) ? selectedLanguage : null,
    highRiskFoodsIds: Array.isArray(highRiskFoodsIds) && highRiskFoodsIds.length > 0 ? highRiskFoodsIds : null,
  }
  return { ...state, persistedSettings: { ...settings, ...known } }
}

const bringUpToDate = createMigrate(migrations, { debug: false })

/** Every stored state comes by here before the app sees it. */
export const migrate = async (stored: PersistedState, version: number): Promise<PersistedState> => {
  const state = await bringUpToDate(stored, version)
  return state && (onlyKnown(state as unknown as Stored) as unknown as PersistedState)
}
