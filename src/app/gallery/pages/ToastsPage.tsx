import Heart from 'lucide-react-native/icons/heart'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui/buttons'
import { AeroToast, type AeroToastType, CustomToast, useAeroToast } from '@/ui/toasts'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

const types = ['success', 'error', 'warning', 'info'] as const
const nothing = () => {}

const messages = (): Record<AeroToastType, string> => ({
  success: translate('tastara.recipeDetailsScreen.actions.addToFavoritesToast'),
  error: translate('error.pleaseEmailSupport'),
  warning: translate('explore.searchNotEmpty'),
  info: translate('tastara.mealsAddedAcrossMultipleWeeks'),
})

export const ToastsPage = () => {
  const { toastState, showToast, hideToast } = useAeroToast()
  const words = messages()
  return (
    <>
      <Sample name="AeroToast">
        {types.map((type) => (
          <View key={type} style={type === 'info' ? styles.tall : styles.place}>
            <AeroToast
              visible
              type={type}
              message={words[type]}
              duration={1_000_000}
              bottomOffset={0}
              title={type === 'warning' ? translate('common.important') : undefined}
              actionText={type === 'success' ? translate('tastara.foodDetailsScreen.unfavoriteToastAction') : undefined}
              onActionPress={nothing}
              customIcon={type === 'success' ? <Heart size={24} color={aeroTheme.colors.textDarker} /> : undefined}
            />
          </View>
        ))}
        <AeroButton
          variant="secondary"
          text="useAeroToast"
          onPress={() =>
            showToast(
              words.success,
              'success',
              4000,
              translate('tastara.foodDetailsScreen.unfavoriteToastAction'),
              nothing,
            )
          }
        />
      </Sample>
      <Sample name="CustomToast">
        {(['success', 'error', 'info'] as const).map((type) => (
          <AeroButton
            key={type}
            variant="secondary"
            text={type}
            onPress={() =>
              CustomToast.show({
                type,
                text1: words[type],
                text2: translate('error.PleaseTryAgainOrEmailForSupport'),
              })
            }
          />
        ))}
        <AeroButton
          variant="secondary"
          text="logRecipe"
          onPress={() =>
            CustomToast.show({
              type: 'logRecipe',
              position: 'top',
              text1: translate('common.ingredientsTracked.title', { ingredients: 3 }),
              text2: translate('common.ingredientsTracked.description'),
              props: { ctaTitle: translate('common.ingredientsTracked.cta'), ctaAction: CustomToast.hide },
            })
          }
        />
      </Sample>
      <AeroToast {...toastState} onHide={hideToast} useAbsolutePosition />
    </>
  )
}

const styles = StyleSheet.create({
  place: { height: 76, marginHorizontal: -20 },
  tall: { height: 108, marginHorizontal: -20 },
})
