/*
 * Provides the action that deletes a baby's profile. It fetches the account's list, refuses if no
 * other baby is left, and otherwise asks the parent. After a yes it fetches the list again before
 * deleting, then leaves the baby's screens. Failures at either stage end in the same error
 * message.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { Routes } from '@/core/navigation'
import { removeBrazeSyncedData } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { babiesApi, useDeleteBabyMutation } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { type AlertRequest, alert } from '@/platform'
import { ErrorHandler } from '@/ui'

/** Asks first, and never takes the last baby of an account, whatever became of the others on another phone. */
export function useBabyRemoval(id: string): () => void {
  const navigation = useNavigation()
  const userId = useAppSelector((state) => state.user.id)
  const [askForBabies] = babiesApi.useLazyGetBabiesQuery()
  const [deleteBaby] = useDeleteBabyMutation()

  // True for an empty list too, so that is refused as well. For id 'a', ['a'] is the last one,
  // while ['a', 'b'] and ['b'] are not.
  const isLast = (babies: readonly string[]) => babies.every((baby) => baby === id)

  const remove = async () => {
    // The question may have stood there for long.
    const isGone = await whileBusy(async () => {
      const babies = await askForBabies().unwrap()
      if (isLast(babies)) return false
      // If the list no longer has the baby, there is nothing to delete, but it still counts as
      // gone. With ['b'] and id 'a' the request is skipped and the screens are left as usual.
      if (babies.includes(id)) await deleteBaby(id).unwrap()
      return true
    })
    if (!isGone) return alert(REFUSAL)
    if (userId) await attempt(() => removeBrazeSyncedData(userId))
    // Nothing may lead back to the baby that is gone.
    navigation.dispatch(StackActions.popTo(Routes.profileTab))
  }

  return () => {
    // The busy state covers the request alone and has ended by the time the question appears.
    // `remove` runs later from a button, outside this chain, so it needs a catch of its own.
    whileBusy(() => askForBabies().unwrap())
      .then((babies) => alert(isLast(babies) ? REFUSAL : question(() => void remove().catch(tell))))
      .catch(tell)
  }
}

const tell = (error: unknown) =>
  ErrorHandler({
    text1: translate('error.SorryHavingTroubleRemovingBabyDetails'),
    text2: translate('error.pleaseEmailSupport'),
    error,
  })

const REFUSAL: AlertRequest = {
  title: 'Unable To Delete',
  message:
    'You must have at least one active baby profile. To delete this profile, please add another before removing this one.',
  buttons: [{ text: 'Ok', style: 'cancel' }],
}

/**
 * Not cancelable, so on Android a tap outside doesn't close it and the parent answers with a
 * button.
 */
const question = (remove: () => void): AlertRequest => ({
  title: 'Delete Profile',
  message:
    'Are you sure you want to delete this profile? This will permanently remove all your data and tracked entries.',
  buttons: [
    { text: 'Delete', style: 'destructive', onPress: remove },
    { text: 'Cancel', style: 'cancel' },
  ],
  cancelable: false,
})
