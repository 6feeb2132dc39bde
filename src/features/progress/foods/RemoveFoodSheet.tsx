/*
 * Asks the parent to confirm a removal and then carries it out. The kind of food picks the
 * wording, the caution mark and whether the tick against further questions is offered. After a yes
 * the sheet waits for onRemove, closes on success and otherwise stays open with the failure. The
 * food in question belongs to the caller, which learns through onClose that the sheet has gone.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { useState } from 'react'
import { RoundPicture } from '@/common/path'
import type { TriedFood } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, type Outcome, QuestionSheet, smallTick, Toggle, useSave, useSheetOf } from '@/ui'
import { hasAllergen, isOwnFoods } from './triedFoods'

const SCREEN = 'tastara.progress.foodsTriedScreen'

type Words = { title: TranslationKey; text: TranslationKey; cancel: TranslationKey }

/**
 * as const keeps the joined strings as literal types, so satisfies can check them against
 * TranslationKey. Own foods share title and cancel with the harmless ones and differ only in the
 * text.
 */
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

/**
 * Own foods must be tested first. hasAllergen is false for them, so they would otherwise end up as
 * harmless, with its text and the offer not to be asked again.
 */
const kindOf = (food: TriedFood): keyof typeof words =>
  isOwnFoods(food) ? 'own' : hasAllergen(food) ? 'allergen' : 'harmless'

interface RemoveFoodSheetProps {
  /** The food in question; the sheet is open while there is one. */
  food: TriedFood | undefined
  onRemove: (food: TriedFood) => Promise<Outcome>
  /** Where the parent may ask not to be asked again. */
  onSilence?: () => Promise<void>
  /** Where the food may have caused a reaction that can be reported. */
  onReaction?: (food: TriedFood) => void
  onClose: () => void
}

/** Asks before a food and all its logs go. */
export function RemoveFoodSheet({ food: asked, onRemove, onSilence, onReaction, onClose }: RemoveFoodSheetProps) {
  const { sheet, shown: food } = useSheetOf(asked)
  const [isLast, setIsLast] = useState(false)
  const { isSaving, failure, save, forget } = useSave(translate('library.errorTitle'))
  // Without a food the harmless words stand in, so that the lookup in words has a kind to work
  // with.
  const kind = food ? kindOf(food) : 'harmless'
  useLanguage()

  const remove = async () => {
    // The order matters: nothing closes and nothing is silenced until the removal has succeeded. A
    // failed one returns here, which leaves the sheet open for another try.
    if (!food || !(await save(() => onRemove(food)))) return
    sheet.current?.dismiss()
    // The wish not to be asked again is stored only now, after a removal that worked; setting the
    // tick stores nothing by itself.
    if (isLast) await onSilence?.()
  }

  // The second answer depends on onReaction: cancel is passed only without it, and with it the
  // button for reporting a reaction takes that place.
  const { title, text, cancel } = words[kind]
  return (
    <QuestionSheet
      sheet={sheet}
      header={
        <RoundPicture
          uri={food?.featureImage?.image?.url}
          mark={kind === 'allergen' ? 'caution' : undefined}
          name={food?.title}
        />
      }
      title={translate(title)}
      text={translate(text)}
      answer={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.acceptCta')}
      onAnswer={remove}
      isBusy={isSaving}
      failure={failure}
      other={onReaction ? undefined : translate(cancel)}
      otherAction={
        onReaction && food ? (
          <AeroButton
            variant="tertiary"
            leftIcon={<CircleAlert size={22} color={brandAccentRust} />}
            text={translate(`${SCREEN}.deleteAllergenFoodBottomSheet.hadReaction`)}
            textStyle={{ color: brandAccentRust }}
            onPress={() => onReaction(food)}
          />
        ) : null
      }
      onDismiss={() => {
        // remove does not call onClose itself. The caller hears of the closing from here, after
        // the state of the last save has been dropped.
        forget()
        onClose()
      }}
    >
      {kind === 'harmless' && onSilence ? (
        <Toggle
          {...smallTick}
          labelTx="tastara.progress.myPathSection.confirmBackToHomeBottomSheet.ctaLabel1"
          value={isLast}
          onValueChange={setIsLast}
          containerStyle={{ marginTop: 20 }}
        />
      ) : null}
    </QuestionSheet>
  )
}

/**
 * Stands below the component that uses it, which works because the component is first called after
 * the module has loaded.
 */
const { brandAccentRust } = aeroTheme.colors
