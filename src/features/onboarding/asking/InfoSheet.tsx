/*
 * Shows an explanation in a bottom sheet, chosen by the name in `text`. The name picks the title,
 * description and button words from the translations, and the owner hears through callbacks when
 * the sheet closes or the parent agrees.
 */
import Info from 'lucide-react-native/icons/info'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroBottomSheet, AeroButton, aeroTheme, Text, useSheetOf } from '@/ui'

/**
 * Each name needs a `title`, a `description` and a `cta` under `tastara.onboardingV3`.
 */
export type InfoText =
  | 'bottomSheetBefore37Weeks'
  | 'bottomSheetTalkToYourDoctor'
  | 'bottomSheetCpr'
  | 'tooltipMildEczema'
  | 'tooltipSevereEczema'

interface InfoSheetProps {
  /** Open while there is one. */
  text: InfoText | undefined
  onClose: () => void
  /** For the button alone: a sheet that is pulled down decides nothing. */
  onAgreed?: () => void
}

/** Something that a parent should know about an answer. */
export function InfoSheet({ text: asked, onClose, onAgreed }: InfoSheetProps) {
  const { sheet, shown } = useSheetOf(asked)
  useLanguage()
  // The sheet is rendered even when there is nothing to show, so a fixed name fills in while
  // `shown` is undefined and the keys stay valid.
  const words = `tastara.onboardingV3.${shown ?? 'bottomSheetTalkToYourDoctor'}` as const
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={translate(`${words}.title`)}
      icon={<Info size={22} color={aeroTheme.colors.infoPrimary} />}
      bottomSheetActions={
        <AeroButton
          text={translate(`${words}.cta`)}
          onPress={() => {
            onClose()
            onAgreed?.()
          }}
        />
      }
      onDismiss={onClose}
    >
      <Text text={translate(`${words}.description`)} style={styles.text} />
    </AeroBottomSheet>
  )
}

const styles = StyleSheet.create({
  text: { ...aeroTheme.text.regular.base, color: aeroTheme.colors.textLighter, textAlign: 'center' },
})
