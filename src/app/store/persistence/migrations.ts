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

const steps: Step[] = [
  same,
  set('ui', 'expandOfflineBanner', true),
  set('ui', 'seenFoodAgeDisclaimer', false),
  set('ui', 'foodOfTheDay', null),
  set('user', 'identified', false),
  all(set('search', 'sortOptions', {}), set('search', 'activeSort', {})),
  set('user', 'id', null),
  set('user', 'uniqueDeviceId', null),
  replace('commonAllergens', { items: [], isReady: false, isFetching: false, errors: null }),
  all(set('commonAllergens', 'sortOptions', {}), set('commonAllergens', 'activeSort', {})),
  set('ui', 'headerTrayVisible', false),
  replace('milestones', { byBabyId: {}, isReady: false }),
  set('babies', 'isFetching', false),
  replace('notifications', { byName: {} }),
  set('user', 'wpId', null),
  set('ui', 'useAWS', false),
  set('ui', 'useAWS', true),
  set('ui', 'selectedLanguage', null),
  set('tracker', 'setIsFetching', false),
  set('auth', 'isLoading', false),
  remove('favourites'),
  same,
  moveToSettings({
    isOffline: false,
    acceptedDisclaimer: 0,
    selectedLanguage: null,
    seenFoodAgeDisclaimer: false,
    expandOfflineBanner: true,
  }),
  moveToSettings({ foodOfTheDay: null }),
  remove('lastWrite'),
]

/** Step N brings a state stored by version N - 1 to version N. */
const migrations = Object.fromEntries(
  steps.map((step, version) => [
    version,
    (state: PersistedState) => step(state as unknown as Stored) as unknown as PersistedState,
  ]),
) as MigrationManifest

export const STATE_VERSION = steps.length - 1

/** One that another version has stored and this one doesn't speak counts as none. Nothing after this has to ask. */
const onlyKnownLanguage: Step = (state) => {
  const { persistedSettings: settings } = state
  if (!settings || isLanguage(settings.selectedLanguage)) return state
  return { ...state, persistedSettings: { ...settings, selectedLanguage: null } }
}

const bringUpToDate = createMigrate(migrations, { debug: false })

/** Every stored state comes by here before the app sees it. */
export const migrate = async (stored: PersistedState, version: number): Promise<PersistedState> => {
  const state = await bringUpToDate(stored, version)
  return state && (onlyKnownLanguage(state as unknown as Stored) as unknown as PersistedState)
}
