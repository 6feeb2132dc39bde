import { StyleSheet } from 'react-native'
import { type TranslationKey, translate } from '@/i18n'
import { aeroTheme, Text } from '@/ui'
import { AeroChatBubble, type Speaker } from '../asking/AeroChatBubble'

interface QuestionTextProps {
  speaker?: Speaker
  text: TranslationKey
  babyName: string
}

export const QuestionText = ({ speaker, text: question, babyName }: QuestionTextProps) => {
  const words = translate(question, { babyName })
  if (speaker) return <AeroChatBubble doctor={speaker} text={words} />
  return <Text accessibilityRole="header" text={words} style={styles.title} />
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  title: { ...text.regular['4xl'], lineHeight: 40, color: colors.brandPrimary, textAlign: 'center' },
})
