import { goBack } from '@/core/navigation'
import { logAppOpen, MIXPANEL_EVENTS, mixpanelGetPeople, trackMixpanel } from '@/core/reports'
import { trackOnboardingLanguageSelected } from '@/core/reports/firstInstall'
import { askNow, babiesApi, forgetWords, recipesApi } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { store } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { i18n, type Language } from '@/i18n/language'
import { loadTexts, textsOf } from '@/i18n/texts'
import { translate } from '@/i18n/translate'
import { withTimeout } from '@/platform'
import { ErrorHandler } from '@/ui'
import { handleSelectLanguage } from './handleSelectLanguage'

const REFETCH_DELAY_MS = 500

function refetchLists() {
  // To the others the refusal would show as a failure once they have signed in.
  if (!isLoggedInSelector(store.getState())) return
  store.dispatch(askNow(babiesApi.endpoints.getBabies, undefined))
  store.dispatch(askNow(recipesApi.endpoints.getIdeasLists, undefined))
  store.dispatch(askNow(recipesApi.endpoints.getAllRecipes, undefined))
}

/** Puts a choice into force everywhere and closes the chooser. */
export async function changeLanguage(languageCode: Language): Promise<void> {
  try {
    if (!textsOf(languageCode)) await whileBusy(() => withTimeout(loadTexts(languageCode)))
    const { selectedLanguage } = store.getState().persistedSettings
    // Goes out before the language is stored, so that it still counts as sent without one.
    trackOnboardingLanguageSelected({ languageCode, selectedLanguage })
    store.dispatch(handleSelectLanguage(languageCode))
    void logAppOpen()
    mixpanelGetPeople().set({ Locale: languageCode })
    trackMixpanel(MIXPANEL_EVENTS.LanguageChoice, { language: languageCode })
    i18n.locale = languageCode
    store.dispatch(forgetWords())
    // Whoever signs in meanwhile is answered in the new language anyway.
    if (isLoggedInSelector(store.getState())) setTimeout(refetchLists, REFETCH_DELAY_MS)
  } catch (error) {
    ErrorHandler({
      text1: translate('error.UnableToSetLanguage'),
      text2: translate('error.UnableToSetLanguageTryAgain'),
      error,
    })
  }
  goBack()
}
