/*
 * Lays out the result of the quiz, good or bad, and reports it. The screens for the two results
 * supply the icon, the words and what the button does; this component adds the tracking event and
 * the user attribute, so neither screen has to report completion itself.
 */
import type { LucideIcon } from 'lucide-react-native'
import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { POSTHOG_EVENTS, setCustomUserAttribute, trackPostHog } from '@/core/reports'
import { AeroButton, aeroTheme, Text } from '@/ui'
import { InfoBadge } from '../asking/InfoBadge'
import { heading } from '../page/heading'
import { Page } from '../page/Page'
import { useQuizMode } from './useQuizMode'

interface ResultPageProps {
  result: 'ready' | 'not-ready'
  icon: LucideIcon
  title: string
  /**
   * Each text also serves as its React key, so two equal texts in one list would clash.
   */
  texts: readonly string[]
  cta: string
  onGoOn: () => void
  /** Behind the page. */
  children?: ReactNode
}

export function ResultPage({ result, icon, title, texts, cta, onGoOn, children }: ResultPageProps) {
  const isOnboarding = !useQuizMode().given.fromSummary
  // Runs on mount and then only when the result or the mode changes; new words, for instance after
  // a change of language, don't report the quiz a second time.
  useEffect(() => {
    trackPostHog(POSTHOG_EVENTS.readinessQuizCompleted, { result, isOnboarding })
    setCustomUserAttribute('readiness_quiz_completed', result)
  }, [result, isOnboarding])

  return (
    <>
      {children}
      <Page isClear={children !== undefined} footer={<AeroButton text={cta} onPress={onGoOn} />}>
        <View style={styles.middle}>
          <InfoBadge icon={icon} size={152} />
          <Text accessibilityRole="header" text={title} style={styles.title} />
          {texts.map((words) => (
            <Text key={words} text={words} style={styles.text} />
          ))}
        </View>
      </Page>
    </>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: 20, paddingBottom: 40 },
  title: heading,
  text: { ...text.regular.xl, color: colors.textLighter, textAlign: 'center' },
})
