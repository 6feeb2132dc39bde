/*
 * Joins two translated texts into one centred line and turns the tagged part of each into a link
 * that opens the terms or the privacy page.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { openLink, settings } from '@/platform'
import { aeroTheme, Text } from '@/ui'
import { parseTranslation } from '../forms/parseTranslation'

/**
 * Being a Text inside a Text, the link flows and wraps with the sentence around it. The promise
 * from openLink is deliberately not awaited.
 */
const ExternalLink = ({ url, children }: { url: string; children: ReactNode }) => (
  <Text accessibilityRole="link" onPress={() => void openLink(url)} style={styles.link}>
    {children}
  </Text>
)

/**
 * Binds the address beforehand, since the component handed to parseTranslation is given just its
 * children.
 */
const Terms = ({ children }: { children: ReactNode }) => (
  <ExternalLink url={settings.TERMS_URL}>{children}</ExternalLink>
)
const Policy = ({ children }: { children: ReactNode }) => (
  <ExternalLink url={settings.PRIVACY_URL}>{children}</ExternalLink>
)

/** What a parent agrees to by signing up, as one sentence with its links. */
export const LegalLine = () => (
  <Text style={styles.line}>
    {parseTranslation({ text: translate('createAccountScreen.tos'), tag: 'tos', Component: Terms })}
    {parseTranslation({ text: translate('createAccountScreen.privacyPolicy'), tag: 'policy', Component: Policy })}
  </Text>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  line: { ...text.regular.sm, color: colors.textLighter, textAlign: 'center', marginTop: 32 },
  link: { ...text.bold.sm, textDecorationLine: 'underline' },
})
