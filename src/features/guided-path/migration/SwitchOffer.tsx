import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { automaticOffer } from '@/common/migration/automaticOffer'
import { NewVersionSheet } from '@/common/migration/sheets'
import { switchToNewVersion } from '@/common/migration/useMigrationEligibility'
import { useDismissMigrationMutation } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import type { SheetHandle } from '@/ui'

/** Long enough for the sheet to leave before the screen changes. */
const AFTER_SHEET = 100

/** Presents the offer by itself, a while after the tabs have come up: never over a page on which a parent is writing. */
export const SwitchOffer = () => {
  const sheet = useRef<SheetHandle>(null)
  const [dismissMigration] = useDismissMigrationMutation()
  useLanguage()

  const isInFront = useIsFocused()

  useEffect(() => {
    if (!isInFront) return
    automaticOffer.plan(() => sheet.current)
    return automaticOffer.cancel
  }, [isInFront])

  return (
    <NewVersionSheet
      ref={sheet}
      onSwitch={() => {
        automaticOffer.close()
        setTimeout(() => switchToNewVersion('home'), AFTER_SHEET)
      }}
      later={{
        text: translate('tastara.migration.bottomSheet.laterButton'),
        tooltipText: translate('tastara.migration.bottomSheet.laterButtonTooltip'),
        onPress: () => {
          automaticOffer.close()
          // A refusal changes nothing: the service offers the switch again another time.
          void dismissMigration()
        },
      }}
      onDismiss={automaticOffer.close}
    />
  )
}
