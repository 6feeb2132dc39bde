import Check from 'lucide-react-native/icons/check'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme } from '@/ui'

const { colors } = aeroTheme

type MarkButtonProps = { label: TranslationKey; isDone: boolean; onPress: () => void }

export function MarkButton({ label, isDone, onPress }: MarkButtonProps) {
  useLanguage()
  return (
    <AeroButton
      text={translate(isDone ? 'guide.done' : label)}
      leftIcon={<Check size={20} color={isDone ? colors.textDisabled : colors.backgroundPrimary} />}
      disabled={isDone}
      onPress={onPress}
    />
  )
}
