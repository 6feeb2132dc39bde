/*
 * Lays out one question of the first log: a heading above the control passed as children. The
 * yes-or-no pair is such a control; it keeps no state, reports a press to its caller and shows
 * whatever answer comes back in.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, Text } from '@/ui'

export const Question = ({ text: words, children }: { text: string; children: ReactNode }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" text={words} style={styles.question} />
    {children}
  </View>
)

interface YesOrNoProps {
  /** Nothing as long as there is none. */
  answer: boolean | undefined
  disabled: boolean
  onAnswer: (answer: boolean) => void
}

/**
 * The strict comparison matters: an `answer` of undefined equals neither true nor false, so both
 * buttons stay secondary, while false highlights No.
 */
export const YesOrNo = ({ answer, disabled, onAnswer }: YesOrNoProps) => (
  <View style={styles.answers}>
    {[true, false].map((value) => (
      <AeroButton
        key={String(value)}
        variant={answer === value ? 'primary' : 'secondary'}
        text={translate(value ? 'common.yes' : 'common.no')}
        disabled={disabled}
        onPress={() => onAnswer(value)}
        containerStyle={styles.answer}
      />
    ))}
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  question: { ...text.semibold.lg, textAlign: 'center', color: colors.brandPrimary },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
})
