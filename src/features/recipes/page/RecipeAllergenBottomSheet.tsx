import type { RefObject } from 'react'
import { AllergenPictures, QuestionSheet } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import type { SheetHandle } from '@/ui'
import type { AllergenWarning } from './RecipeAllergenWarningBanner'

/** Explains the warning of a recipe. */
export function RecipeAllergenBottomSheet(props: AllergenWarning & { sheet: RefObject<SheetHandle | null> }) {
  const { sheet, allergens, warningContent } = props
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={allergens} mark="caution" />}
      title={translate('tastara.recipeDetailsScreen.allergenBottomSheet.title')}
      text={warningContent ?? undefined}
      answer={translate('tastara.recipeDetailsScreen.allergenBottomSheet.gotIt')}
      onAnswer={() => sheet.current?.dismiss()}
    />
  )
}
