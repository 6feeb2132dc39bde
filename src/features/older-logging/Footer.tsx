import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, ErrorMessage, ErrorNote, fingerHigh, openContactPage, Text } from '@/ui'

interface FooterProps {
  failure?: string | false
  /** Stands here because small screens have no room for it below the note. */
  noteFault?: string
  children: ReactNode
}

/** The buttons of a form, and above them why it isn't saved, and who can help. */
export const Footer = ({ failure, noteFault, children }: FooterProps) => (
  <View style={styles.footer}>
    {noteFault && <ErrorMessage error={noteFault} />}
    {failure ? <ErrorNote text={failure} /> : null}
    {failure && failure !== translate('common.isGone') ? (
      <Text accessibilityRole="link" tx="error.pleaseEmailSupport" onPress={openContactPage} style={styles.help} />
    ) : null}
    {children}
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  footer: { gap: 12 },
  help: { ...text.regular.sm, ...fingerHigh, textAlign: 'center', color: colors.textDarker },
})
