import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, KeyboardAwareScroll, Screen, useHeader } from '@/ui'

interface WizardPageProps {
  isSaving: boolean
  onSave: () => void
  children: ReactNode
}

/** The last step of each wizard. */
export function WizardPage({ isSaving, onSave, children }: WizardPageProps) {
  useHeader({ titleTx: 'tastara.tracker.addNotes', leftIcon: 'back' })
  useLanguage()
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <KeyboardAwareScroll contentContainerStyle={styles.body}>{children}</KeyboardAwareScroll>
      <View style={styles.footer}>
        <AeroButton text={translate('tastara.tracker.addToTracker')} loading={isSaving} onPress={onSave} />
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { gap: 16, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  footer: { paddingHorizontal: 20, paddingVertical: 12 },
})
