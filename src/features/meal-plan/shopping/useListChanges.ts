/*
 * Gives the shopping list its ways to save a line, delete one or delete several. Both deletions
 * ask first; then each write runs through during, which keeps the ids in changing until the
 * service has answered, and a toast tells most outcomes. A deletion that succeeded also drops the
 * ticks of its lines from the store.
 */
import { useCallback, useState } from 'react'
import {
  isGone,
  type ShoppingListLine,
  useDeleteShoppingListItemMutation,
  useDeleteShoppingListItemsMutation,
  useUpdateShoppingListItemMutation,
} from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { lineUnitOf } from '@/model/shopping'
import { alert } from '@/platform'
import { CustomToast } from '@/ui'
import { removeCheckedItem } from '../state'

const tell = (message: string, type: 'success' | 'error') => CustomToast.show({ message, type })

/** Asks before something goes; only a button ends the question. */
const confirmed = (question: 'deleteItemConfirmation' | 'deleteItemsConfirmation', values: object) =>
  new Promise<boolean>((answer) => {
    // All four texts get the same values, so a translation may use the title or the count in any
    // of them.
    const text = (part: 'title' | 'message' | 'deleteButton' | 'cancelButton') =>
      translate(`tastara.shoppingListTab.${question}.${part}`, { ...values })
    alert({
      title: text('title'),
      message: text('message'),
      cancelable: false,
      buttons: [
        { text: text('deleteButton'), style: 'destructive', onPress: () => answer(true) },
        { text: text('cancelButton'), style: 'cancel', onPress: () => answer(false) },
      ],
    })
  })

/** Changes lines of the active baby's list and tells how that went. */
export function useListChanges() {
  const babyId = useAppSelector(selectActiveBabyId)
  const dispatch = useAppDispatch()
  const [deleteLine] = useDeleteShoppingListItemMutation()
  const [deleteLines] = useDeleteShoppingListItemsMutation()
  const [updateLine] = useUpdateShoppingListItemMutation()
  /** The lines whose change the service hasn't answered yet. */
  const [changing, setChanging] = useState<readonly string[]>([])

  // The request has already been started by the caller; this only marks its lines and waits.
  const during = useCallback(async <Answer>(ids: readonly string[], write: PromiseLike<Answer>): Promise<Answer> => {
    // Both updates build on the latest state, because writes may overlap: if b starts while a is
    // pending, the ids are a and b, and when a is answered b remains.
    setChanging((others) => [...others, ...ids])
    const answer = await write
    // The mutations resolve with an error field rather than reject, so this is reached after a
    // failure too and the line doesn't stay blocked.
    setChanging((others) => others.filter((id) => !ids.includes(id)))
    return answer
  }, [])

  const remove = useCallback(
    async ({ id, title }: ShoppingListLine) => {
      // The baby is checked first, so no question appears that couldn't be acted on.
      if (!babyId || !(await confirmed('deleteItemConfirmation', { itemTitle: title }))) return
      const { error } = await during([id], deleteLine({ babyId, itemId: id }))
      if (error) return void tell(translate('tastara.shoppingListTab.deleteItemError'), 'error')
      // Comes after the check for an error, so a line that couldn't be deleted keeps its tick.
      dispatch(removeCheckedItem(id))
      tell(translate('tastara.shoppingListTab.deleteItemSuccess'), 'success')
    },
    [babyId, during, deleteLine, dispatch],
  )

  /** Resolves to whether they are gone. */
  const removeAll = async (ids: string[]): Promise<boolean> => {
    const count = ids.length
    // Nothing picked, no baby and a declined question all give false without a toast or a request.
    if (!babyId || !count || !(await confirmed('deleteItemsConfirmation', { count }))) return false
    const { error } = await during(ids, deleteLines({ babyId, body: { itemIds: ids } }))
    if (error) {
      tell(translate('tastara.shoppingListTab.bulkDeleteError'), 'error')
      return false
    }
    // The ticks are kept apart from the list, so each deleted id has to be taken out of them here.
    for (const id of ids) dispatch(removeCheckedItem(id))
    tell(translate('tastara.shoppingListTab.bulkDeleteSuccess', { count }), 'success')
    return true
  }

  /** Resolves to whether there is nothing left to save. */
  const save = useCallback(
    async (id: string, quantity: string, unit: string): Promise<boolean> => {
      if (!babyId) return false
      const body = { quantity, unit, lineUnit: lineUnitOf(quantity, unit) }
      const { error } = await during([id], updateLine({ babyId, itemId: id, body }))
      // A failure gives false without a toast, as the sheet has its own message for it. If the
      // line is gone, the error is told here but the result is true, since trying again couldn't
      // help.
      if (error && !isGone(error)) return false
      tell(
        translate(`tastara.shoppingListTab.editItem.${error ? 'saveError' : 'saveSuccess'}`),
        error ? 'error' : 'success',
      )
      return true
    },
    [babyId, during, updateLine],
  )

  // save and remove are memoized because the tab builds its row callbacks on them; removeAll is a
  // new function at each render.
  return { changing, save, remove, removeAll }
}
