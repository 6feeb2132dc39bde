/*
 * Offers a button for each kind of toast, in two groups: requests that carry a `message` and
 * requests that carry `text1` and mostly a shared `text2`. Both groups are built as records, and
 * the page turns their keys into captions and their values into calls of `CustomToast.show`.
 */
import Heart from 'lucide-react-native/icons/heart'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui/buttons'
import { CustomToast } from '@/ui/toasts'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

const heart = <Heart size={24} color={aeroTheme.colors.textDarker} />

/**
 * Taken from the signature of `show`, so a change there makes requests that no longer fit fail to
 * compile.
 */
type Request = Parameters<typeof CustomToast.show>[0]

/**
 * A function rather than a constant, so that the translations are looked up when the page draws
 * and not when the module loads.
 */
const messages = (): Record<string, Request> => ({
  success: {
    message: translate('tastara.recipeDetailsScreen.actions.addToFavoritesToast'),
    customIcon: heart,
    action: { text: translate('tastara.foodDetailsScreen.unfavoriteToastAction'), onPress: () => {} },
  },
  error: { type: 'error', message: translate('error.pleaseEmailSupport') },
  warning: { type: 'warning', title: translate('common.important'), message: translate('explore.searchNotEmpty') },
  info: { type: 'info', message: translate('tastara.mealsAddedAcrossMultipleWeeks') },
})

/**
 * The first three cards share one second line; `logRecipe` has its own, and its title is filled in
 * with a count of 3.
 */
const cards = (): Record<string, Request> => {
  const text2 = translate('error.PleaseTryAgainOrEmailForSupport')
  return {
    success: { text1: translate('tastara.recipeDetailsScreen.actions.addToFavoritesToast'), text2 },
    error: { type: 'error', text1: translate('library.errorTitle'), text2 },
    info: { type: 'info', text1: translate('tastara.mealsAddedAcrossMultipleWeeks'), text2 },
    logRecipe: {
      type: 'logRecipe',
      text1: translate('common.ingredientsTracked.title', { ingredients: 3 }),
      text2: translate('common.ingredientsTracked.description'),
      action: { text: translate('common.ingredientsTracked.cta'), onPress: () => {} },
    },
  }
}

/**
 * The outer keys name the field that sets the groups apart and end up in the sample's name. The
 * inner key is only a caption: the request's own `type` goes to `show`, and the `success` requests
 * have none.
 */
export const ToastsPage = () =>
  Object.entries({ message: messages(), text1: cards() }).map(([look, requests]) => (
    <Sample key={look} name={`CustomToast.show({ ${look} })`}>
      {Object.entries(requests).map(([type, request]) => (
        <AeroButton key={type} variant="secondary" text={type} onPress={() => CustomToast.show(request)} />
      ))}
    </Sample>
  ))
