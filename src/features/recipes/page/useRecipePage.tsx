import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { HeaderProfile } from '@/common/babies'
import { prepareHtml } from '@/content'
import type { RecipeDetailsParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { ErrorHandler, useHasRest, useHeader } from '@/ui'
import { useRecipe } from './useRecipe'

/** What the pages of both experiences know and do. The bar names the meal where its opener did. */
export function useRecipePage(params: RecipeDetailsParams, isNamedInBar: boolean) {
  const recipe = useRecipe(params)
  useLanguage()
  const title = (isNamedInBar && params.title) || translate('pageTitle.recipe')
  useHeader({ leftIcon: 'back', title, RightActionComponent: <HeaderProfile /> })
  useEffect(prepareHtml, [])
  useFocusEffect(
    useCallback(() => {
      trackMixpanel(MIXPANEL_EVENTS.ViewRecipe, { Recipe_Name: recipe.title || 'No recipe title' })
    }, [recipe.title]),
  )
  const hasFailed = recipe.answer.state === 'failed'
  useEffect(() => {
    if (!hasFailed) return
    ErrorHandler({ text1: translate('error.troubleRetrievingRecipes'), text2: translate('error.pleaseEmailSupport') })
  }, [hasFailed])
  // Title and picture come first, even when everything is known.
  return { recipe, hasRest: useHasRest() }
}
