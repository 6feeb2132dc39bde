import Square from 'lucide-react-native/icons/square'
import SquareCheck from 'lucide-react-native/icons/square-check'
import X from 'lucide-react-native/icons/x'
import { type RefObject, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { BottomSheetModal, BottomSheetView, Button, getColor, type SheetHandle, SheetScrollArea, Text, tw } from '@/ui'

/** The article on what to offer in place of an allergen. */
const SUBSTITUTES = '206Q5KxnPKeVLw4VcpO7LV'

interface TryAgainAllergenDisclaimerProps {
  ref: RefObject<SheetHandle | null>
  allergen: string
  onRetry: (allergen: string) => void
  disabled?: boolean
}

/** An allergen that a baby has reacted to comes back only with a doctor's word. */
export const TryAgainAllergenDisclaimer = (props: TryAgainAllergenDisclaimerProps) => {
  const { ref, allergen, onRetry, disabled = false } = props
  const [isConfirmed, setIsConfirmed] = useState(false)
  const close = () => ref.current?.dismiss()
  const Box = isConfirmed ? SquareCheck : Square
  useLanguage()
  return (
    <BottomSheetModal
      ref={ref}
      accessibilityLabel={translate('orvanta.tryAgainAllergenDisclaimer.title')}
      enablePanDownToClose={false}
      onDismiss={() => setIsConfirmed(false)}
    >
      <BottomSheetView style={tw('px-6 pt-4 gap-5')}>
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          onPress={close}
          style={styles.close}
        >
          <X size={20} color={getColor('primary')} />
        </Pressable>
        <SheetScrollArea style={styles.area} contentContainerStyle={tw('gap-5')}>
          <Text
            accessibilityRole="header"
            tx="orvanta.tryAgainAllergenDisclaimer.title"
            style={tw('font-sofia-bold text-xl text-primary')}
          />
          <Text style={tw('font-sofia text-base text-primary')}>
            {`${translate('orvanta.tryAgainAllergenDisclaimer.descriptionStart')} `}
            <Text
              tx="orvanta.tryAgainAllergenDisclaimer.substitutesLink"
              style={styles.link}
              onPress={() => {
                navigate(Routes.article, { id: SUBSTITUTES })
                close()
              }}
            />
            {translate('orvanta.tryAgainAllergenDisclaimer.descriptionEnd')}
          </Text>
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={isConfirmed}
            disabled={disabled}
            onPress={() => setIsConfirmed(!isConfirmed)}
            style={tw('flex-row gap-3 py-2')}
          >
            <Box size={24} color={getColor('primary')} />
            <Text
              tx="orvanta.tryAgainAllergenDisclaimer.checkBoxText"
              style={tw('flex-1 font-sofia-medium text-base text-primary')}
            />
          </Pressable>
        </SheetScrollArea>
        <Button
          tx="orvanta.tryAgainAllergenDisclaimer.ctaStart"
          disabled={!isConfirmed || disabled}
          onPress={() => onRetry(allergen)}
          style={{ borderRadius: 'xl' }}
          containerStyleSx={styles.button}
        />
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  area: { flexShrink: 1 },
  close: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getColor('gray-100'),
  },
  link: { textDecorationLine: 'underline' },
  button: { flexGrow: 0, flexBasis: 'auto' },
})
