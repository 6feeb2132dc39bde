import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Known } from '@/core/rest'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, Loading, Text } from '@/ui'

interface SectionProps {
  title: TranslationKey
  /** What it says once it is known that there is nothing. */
  nothing: TranslationKey
  isEmpty: boolean
  needs: readonly Known<unknown>[]
  children: ReactNode
}

/** One list of the day. It waits for nothing but what it needs; the page tells what could not be loaded. */
export function Section({ title, nothing, isEmpty, needs, children }: SectionProps) {
  const states = needs.map(({ state }) => state)
  if (isEmpty && states.includes('failed')) return null
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" tx={title} style={styles.title} />
      {!isEmpty && children}
      {isEmpty && (
        <View style={styles.empty}>
          {states.includes('loading') ? <Loading /> : <Text tx={nothing} style={styles.nothing} />}
        </View>
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { ...text.semibold.lg, paddingHorizontal: 20, color: colors.brandPrimary },
  empty: { minHeight: 50, paddingHorizontal: 20 },
  nothing: { ...text.regular.base, color: colors.textLighter },
})
