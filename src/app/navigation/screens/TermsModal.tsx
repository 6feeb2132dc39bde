/*
 * Shows the translated heading of the terms below the top safe area, looking it up again at each
 * render.
 */
import { translate, useLanguage } from '@/i18n'
import { Screen, Text } from '@/ui'

export const TermsModal = () => {
  useLanguage()
  return (
    <Screen safeAreaEdges={['top']} contentContainerStyle={{ paddingHorizontal: 24, paddingTop: 16 }}>
      <Text variant="title2Emphasized" text={translate('common.termsAndConditions')} />
    </Screen>
  )
}
