import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, KeyboardAwareScroll, Screen, Standing, useHeader } from '@/ui'

interface WizardPageProps {
  titleTx?: TranslationKey
  /** The header shows for whom it is, and changes the baby. */
  hasBabies?: boolean
  buttonTx?: TranslationKey
  canSave?: boolean
  isSaving: boolean
  onSave: () => void
  children: ReactNode
}

/** The last step of each wizard. */
export function WizardPage(props: WizardPageProps) {
  const { titleTx = 'tastara.tracker.addNotes', hasBabies = false, buttonTx = 'tastara.tracker.addToTracker' } = props
  const { canSave = true, isSaving, onSave, children } = props
  useHeader({ titleTx, leftIcon: 'back', RightActionComponent: hasBabies ? <HeaderProfile /> : undefined })
  useLanguage()
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      {hasBabies && <HeaderTray />}
      <KeyboardAwareScroll contentContainerStyle={styles.body}>{children}</KeyboardAwareScroll>
      <Standing style={styles.footer}>
        <AeroButton text={translate(buttonTx)} disabled={!canSave} loading={isSaving} onPress={onSave} />
      </Standing>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { gap: 16, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  footer: { paddingHorizontal: 20, paddingVertical: 12 },
})
