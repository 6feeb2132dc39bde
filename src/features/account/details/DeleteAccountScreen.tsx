/*
 * Explains account deletion and offers two ways on: a button that records the request and opens
 * the web page for it, and a text that goes back.
 */
import { View } from 'react-native'
import { goBack } from '@/core/navigation'
import { MIXPANEL_EVENTS, mixpanelGetPeople, trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { openLink, settings } from '@/platform'
import { Screen, Text, TwButton, tw, useHeader } from '@/ui'

/** The account itself is deleted on the web; here only the wish is counted. */
function requestDeletion() {
  // Both records are made before the link opens, as that may take the user out of the app.
  trackMixpanel(MIXPANEL_EVENTS.DeleteAccountRequested)
  // The event above counts each press. This sets a property on the person under the same name, so
  // repeated presses leave the same 'YES'.
  mixpanelGetPeople().set({ [MIXPANEL_EVENTS.DeleteAccountRequested]: 'YES' })
  // Not awaited: nothing here depends on whether the page opened.
  void openLink(settings.DELETE_ACCOUNT_URL)
}

export const DeleteAccountScreen = () => {
  useLanguage()
  useHeader({ titleTx: 'pageTitle.deleteAccount', leftIcon: 'back' })
  return (
    <Screen
      variant="scroll"
      safeAreaEdges={['bottom']}
      contentContainerStyle={tw('grow items-center px-8 py-10 gap-6')}
    >
      <Text
        tx="common.deleteAccount"
        txOptions={{ website: settings.WEB_SITE_NAME }}
        style={tw('font-sofia-medium text-lg text-primary text-center')}
      />
      <Text tx="common.processRequest" style={tw('font-sofia text-base text-primary text-center')} />
      <View style={tw('flex-row mt-4')}>
        <TwButton variant="primary" width={220} onPress={requestDeletion}>
          {translate('common.deleteAccountConfirmBtn')}
        </TwButton>
      </View>
      <Text
        tx="common.deleteAccountCancelBtn"
        onPress={goBack}
        style={tw('font-sofia-medium text-base text-primary text-center p-3')}
      />
    </Screen>
  )
}
