/*
 * Translates a question with the baby's name filled in and shows it as the speaker's chat bubble,
 * or as a header where there is no speaker.
 */
import { type TranslationKey, translate } from '@/i18n'
import { Text } from '@/ui'
import { AeroChatBubble, type Speaker } from '../asking/AeroChatBubble'
import { heading } from '../page/heading'

interface QuestionTextProps {
  speaker?: Speaker
  text: TranslationKey
  babyName: string
}

export const QuestionText = ({ speaker, text: question, babyName }: QuestionTextProps) => {
  const words = translate(question, { babyName })
  if (speaker) return <AeroChatBubble doctor={speaker} text={words} />
  return <Text accessibilityRole="header" text={words} style={heading} />
}
