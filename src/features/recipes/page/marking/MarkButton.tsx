/*
 * Draws the button that both marking variants share: once isDone is true it reads guide.done,
 * greys its check and is disabled, so the same meal can't be marked again from it.
 */
import Check from 'lucide-react-native/icons/check'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme } from '@/ui'

const { colors } = aeroTheme

type MarkButtonProps = { label: TranslationKey; isRound?: boolean; isDone: boolean; onPress: () => void }

export function MarkButton({ label, isRound, isDone, onPress }: MarkButtonProps) {
  useLanguage()
  return (
    <AeroButton
      text={translate(isDone ? 'guide.done' : label)}
      leftIcon={<Check size={20} color={isDone ? colors.textDisabled : colors.backgroundPrimary} />}
      containerStyle={isRound && { borderRadius: 999 }}
      disabled={isDone}
      onPress={onPress}
    />
  )
}
