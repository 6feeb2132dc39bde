import { StackActions, useNavigation } from '@react-navigation/native'
import { Routes } from '@/core/navigation'
import { removeBrazeSyncedData } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { useDeleteBabyMutation, useGetBabiesQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { alert } from '@/platform'
import { ErrorHandler } from '@/ui'

/** Asks first, and never takes the last baby of an account. */
export function useBabyRemoval(id: string): () => void {
  const navigation = useNavigation()
  const { data: babies } = useGetBabiesQuery()
  const userId = useAppSelector((state) => state.user.id)
  const [deleteBaby] = useDeleteBabyMutation()

  const remove = async () => {
    try {
      await whileBusy(() => deleteBaby(id).unwrap())
    } catch (error) {
      return ErrorHandler({
        text1: translate('error.SorryHavingTroubleRemovingBabyDetails'),
        text2: translate('error.pleaseEmailSupport'),
        error,
      })
    }
    if (userId) await attempt(() => removeBrazeSyncedData(userId))
    // Nothing may lead back to the baby that is gone.
    navigation.dispatch(StackActions.popTo(Routes.profileTab))
  }

  return () => {
    if (!babies) return
    if (babies.length < 2) {
      return alert({
        title: 'Unable To Delete',
        message:
          'You must have at least one active baby profile. To delete this profile, please add another before removing this one.',
        buttons: [{ text: 'Ok', style: 'cancel' }],
      })
    }
    alert({
      title: 'Delete Profile',
      message:
        'Are you sure you want to delete this profile? This will permanently remove all your data and tracked entries.',
      buttons: [
        { text: 'Delete', style: 'destructive', onPress: () => void remove() },
        { text: 'Cancel', style: 'cancel' },
      ],
      cancelable: false,
    })
  }
}
