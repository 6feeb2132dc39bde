/*
 * Shows a recipe's allergen warning in full on a sheet that the owner opens through the ref it
 * passes in; the single answer dismisses it through the same ref.
 */
import type { RefObject } from 'react'
import { AllergenPictures } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import type { SheetHandle } from '@/ui'
import { QuestionSheet } from '@/ui'
import { type AllergenWarning, warningText } from './RecipeAllergenWarningBanner'

/** Explains the warning of a recipe. */
export function RecipeAllergenBottomSheet({
  sheet,
  ...warning
}: AllergenWarning & { sheet: RefObject<SheetHandle | null> }) {
  // translate is a plain function, so this hook is what ties the texts to the language.
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={warning.allergens} mark="alert" />}
      title={translate('tastara.recipeDetailsScreen.allergenBottomSheet.title')}
      text={warningText(warning)}
      answer={translate('tastara.recipeDetailsScreen.allergenBottomSheet.gotIt')}
      onAnswer={() => sheet.current?.dismiss()}
    />
  )
}
