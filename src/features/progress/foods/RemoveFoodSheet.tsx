import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ErrorNote, RoundPicture } from '@/common/path'
import type { TriedFood } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroBottomSheet, AeroButton, aeroTheme, Text, Toggle, useBottomSheetModalRef, useBusy, useLast } from '@/ui'
import { hasAllergen, isOwnFoods } from './triedFoods'

const SCREEN = 'tastara.progress.foodsTriedScreen'

type Words = { title: TranslationKey; text: TranslationKey; cancel: TranslationKey }

const words = {
  allergen: {
    title: `${SCREEN}.deleteAllergenFoodBottomSheet.title`,
    text: `${SCREEN}.deleteAllergenFoodBottomSheet.description`,
    cancel: `${SCREEN}.deleteAllergenFoodBottomSheet.cancelCta`,
  },
  harmless: {
    title: `${SCREEN}.deleteNonAllergenFoodBottomSheet.title`,
    text: `${SCREEN}.deleteNonAllergenFoodBottomSheet.description`,
    cancel: `${SCREEN}.deleteNonAllergenFoodBottomSheet.cancelCta`,
  },
  own: {
    title: `${SCREEN}.deleteNonAllergenFoodBottomSheet.title`,
    text: `${SCREEN}.deleteOwnFoods`,
    cancel: `${SCREEN}.deleteNonAllergenFoodBottomSheet.cancelCta`,
  },
} as const satisfies Record<string, Words>

const kindOf = (food: TriedFood): keyof typeof words =>
  isOwnFoods(food) ? 'own' : hasAllergen(food) ? 'allergen' : 'harmless'

interface RemoveFoodSheetProps {
  /** The food in question; the sheet is open while there is one. */
  food: TriedFood | undefined
  /** Answers whether it is gone. */
  onRemove: (food: TriedFood) => Promise<boolean>
  /** Where the parent may ask not to be asked again. */
  onSilence?: () => Promise<void>
  /** Where the food may have caused a reaction that can be reported. */
  onReaction?: (food: TriedFood) => void
  onClose: () => void
}

/** Asks before a food and all its logs go. */
export function RemoveFoodSheet({ food: asked, onRemove, onSilence, onReaction, onClose }: RemoveFoodSheetProps) {
  const food = useLast(asked)
  const sheet = useBottomSheetModalRef()
  const [isLast, setIsLast] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const kind = food ? kindOf(food) : 'harmless'
  useLanguage()

  const isOpen = Boolean(asked)
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpen, sheet])

  const [isRemoving, remove] = useBusy(async () => {
    if (!food) return
    setHasFailed(false)
    if (!(await onRemove(food))) return setHasFailed(true)
    if (isLast) await onSilence?.()
    sheet.current?.dismiss()
  })

  const { title, text: line, cancel } = words[kind]
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={translate(title)}
      customHeader={
        <RoundPicture
          uri={food?.featureImage?.image?.url}
          mark={kind === 'allergen' ? 'caution' : undefined}
          name={food?.title}
        />
      }
      bottomSheetActions={
        <>
          {hasFailed && <ErrorNote text={translate('library.errorTitle')} />}
          <AeroButton
            text={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.acceptCta')}
            loading={isRemoving}
            onPress={remove}
          />
          {onReaction && food ? (
            <AeroButton
              variant="tertiary"
              leftIcon={<CircleAlert size={22} color={colors.brandAccentRust} />}
              text={translate(`${SCREEN}.deleteAllergenFoodBottomSheet.hadReaction`)}
              textStyle={styles.reaction}
              onPress={() => onReaction(food)}
            />
          ) : (
            <AeroButton variant="tertiary" text={translate(cancel)} onPress={() => sheet.current?.dismiss()} />
          )}
        </>
      }
      onDismiss={() => {
        setHasFailed(false)
        onClose()
      }}
    >
      <Text tx={line} style={styles.text} />
      {kind === 'harmless' && onSilence ? (
        <Toggle
          labelTx="tastara.progress.myPathSection.confirmBackToHomeBottomSheet.ctaLabel1"
          value={isLast}
          onValueChange={setIsLast}
          containerStyle={styles.last}
        />
      ) : null}
    </AeroBottomSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  last: { marginTop: 20 },
  reaction: { color: colors.brandAccentRust },
})
