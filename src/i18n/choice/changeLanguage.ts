/*
 * Puts a chosen language into force: reports it, stores it, sets the locale for translations, then
 * empties the API cache and fetches the lists again shortly after. The earlier language has to be
 * read before the new one is stored.
 */
import { babiesApi } from '@/account/state'
import { goBack } from '@/core/navigation'
import { logAppOpen, MIXPANEL_EVENTS, mixpanelGetPeople, trackMixpanel } from '@/core/reports'
import { apiSlice, recipesApi } from '@/core/rest'
import { store } from '@/core/store'
import { handleSelectLanguage } from '@/core/store/settings/actions'
import { ErrorHandler } from '@/ui'
import { i18n, type Language } from '../language'
import { translate } from '../translate'
import { trackOnboardingLanguageSelected } from './firstInstall'

const REFETCH_DELAY_MS = 500

function refetchLists() {
  // No subscription is kept, as nothing here would end it, and the fetch happens even if an answer
  // is cached.
  const options = { subscribe: false, forceRefetch: true }
  store.dispatch(babiesApi.endpoints.getBabies.initiate(undefined, options))
  store.dispatch(recipesApi.endpoints.getIdeasLists.initiate(undefined, options))
  store.dispatch(recipesApi.endpoints.getAllRecipes.initiate(undefined, options))
}

/** Puts a choice into force everywhere and closes the chooser. */
export function changeLanguage(languageCode: Language): void {
  try {
    const { selectedLanguage } = store.getState().persistedSettings
    // Goes out before the language is stored, so that it still counts as sent without one.
    trackOnboardingLanguageSelected({ languageCode, selectedLanguage })
    store.dispatch(handleSelectLanguage(languageCode))
    void logAppOpen()
    mixpanelGetPeople().set({ Locale: languageCode })
    trackMixpanel(MIXPANEL_EVENTS.LanguageChoice, { language: languageCode })
    i18n.locale = languageCode
    store.dispatch(apiSlice.util.resetApiState())
    setTimeout(refetchLists, REFETCH_DELAY_MS)
  } catch (error) {
    // A step that throws skips those after it, so the cache may be left as it was.
    ErrorHandler({
      text1: translate('error.UnableToSetLanguage'),
      text2: translate('error.UnableToSetLanguageTryAgain'),
      error,
    })
  }
  // Runs after a failure too, so the chooser closes either way.
  goBack()
}
