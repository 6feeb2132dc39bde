/*
 * Lays out the page from which a wizard is saved: a header, a scrolling body for the caller's
 * fields, and a footer with the failure and the button. It doesn't save or keep any state itself;
 * the caller passes in how the save stands and gets `onSave` when the button is pressed.
 */
import type { ReactNode } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, ErrorNote, KeyboardAwareScroll, Screen, Standing, useHeader } from '@/ui'

interface WizardPageProps {
  titleTx?: TranslationKey
  /** The header shows for whom it is, and changes the baby as long as that isn't settled. */
  babies?: 'choice' | 'fixed'
  buttonTx?: TranslationKey
  /**
   * Left out, the button is enabled.
   */
  canSave?: boolean
  isSaving: boolean
  /** Of the last try. */
  failure: string | false
  onSave: () => void
  children: ReactNode
}

/** The last step of each wizard. */
export function WizardPage(props: WizardPageProps) {
  const { titleTx = 'tastara.tracker.addNotes', babies, buttonTx = 'tastara.tracker.addToTracker' } = props
  const { canSave = true, isSaving, failure, onSave, children } = props
  useHeader(
    {
      titleTx,
      leftIcon: 'back',
      RightActionComponent: babies ? <HeaderProfile isFixed={babies === 'fixed'} /> : undefined,
    },
    [babies],
  )
  useLanguage()
  const save = () => {
    // The body stops taking touches while saving, but a field that already has the focus could
    // still be typed in. Closing the keyboard takes the focus away first.
    Keyboard.dismiss()
    onSave()
  }
  // `isSaving` shows in three places: the body is dimmed, the button is loading, and the failure
  // of the try before is hidden until this one has ended.
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      {babies && <HeaderTray />}
      <KeyboardAwareScroll contentContainerStyle={[styles.body, isSaving && styles.saving]}>
        {children}
      </KeyboardAwareScroll>
      <Standing style={styles.footer}>
        {failure && !isSaving ? <ErrorNote text={failure} /> : null}
        <AeroButton text={translate(buttonTx)} disabled={!canSave} loading={isSaving} onPress={save} />
      </Standing>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { gap: 16, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 24 },
  /** What is sent stays as it is. */
  saving: { opacity: 0.6, pointerEvents: 'none' },
  footer: { gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
})
