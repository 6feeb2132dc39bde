/*
 * Asks for a doctor's word before an allergen is offered again. The start button stays disabled
 * until the box is ticked and no warning stands. The parent component owns the warning and the
 * retry, while the tick lives here and is dropped whenever the sheet is dismissed.
 */
import Square from 'lucide-react-native/icons/square'
import SquareCheck from 'lucide-react-native/icons/square-check'
import { type RefObject, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import {
  BottomSheetModal,
  BottomSheetView,
  Button,
  ErrorNote,
  getColor,
  SheetCross,
  type SheetHandle,
  SheetScrollArea,
  Text,
  tw,
} from '@/ui'

/** The article on what to offer in place of an allergen. */
const SUBSTITUTES = '206Q5KxnPKeVLw4VcpO7LV'

interface TryAgainAllergenDisclaimerProps {
  ref: RefObject<SheetHandle | null>
  /** Of what has happened since the parent was asked: they have to tick the box once more. */
  warning: string | false
  /**
   * Called on each press of the box, on unticking as well as on ticking.
   */
  onTick: () => void
  onRetry: () => void
  disabled?: boolean
}

/** An allergen that a baby has reacted to comes back only with a doctor's word. */
export const TryAgainAllergenDisclaimer = (props: TryAgainAllergenDisclaimerProps) => {
  const { ref, warning, onTick, onRetry, disabled = false } = props
  const [isTicked, setIsTicked] = useState(false)
  // Worked out rather than stored, so a warning that arrives after the tick empties the box and
  // disables the button at once, with no effect needed to reset the state.
  const isConfirmed = isTicked && !warning
  const close = () => ref.current?.dismiss()
  const Box = isConfirmed ? SquareCheck : Square
  useLanguage()
  return (
    <BottomSheetModal
      ref={ref}
      accessibilityLabel={translate('orvanta.tryAgainAllergenDisclaimer.title')}
      enablePanDownToClose={false}
      onDismiss={() => setIsTicked(false)}
    >
      <BottomSheetView style={tw('px-6 pt-4 gap-5')}>
        <SheetCross onPress={close} />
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
                // The article opens and the sheet closes, so it doesn't stay over the article.
                // Closing also drops the tick.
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
            onPress={() => {
              // Negates what the box shows, not `isTicked`. If a warning has emptied a ticked box,
              // `isTicked` is still true, and negating that would untick it. This way one press
              // sets it to true, `onTick` lets the caller withdraw the warning, and the box is
              // ticked again.
              setIsTicked(!isConfirmed)
              onTick()
            }}
            style={tw('flex-row gap-3 py-2')}
          >
            <Box size={24} color={getColor('primary')} />
            <Text
              tx="orvanta.tryAgainAllergenDisclaimer.checkBoxText"
              style={tw('flex-1 font-sofia-medium text-base text-primary')}
            />
          </Pressable>
        </SheetScrollArea>
        {warning ? <ErrorNote text={warning} /> : null}
        <Button
          tx="orvanta.tryAgainAllergenDisclaimer.ctaStart"
          disabled={!isConfirmed || disabled}
          onPress={onRetry}
          style={{ borderRadius: 'xl' }}
          containerStyleSx={styles.button}
        />
      </BottomSheetView>
    </BottomSheetModal>
  )
}

/**
 * The text may shrink and scroll, while the button keeps its own height below it.
 */
const styles = StyleSheet.create({
  area: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  button: { flexGrow: 0, flexBasis: 'auto' },
})
