/*
 * Holds the state for naming and creating a list, and the text field that shows it. The caller
 * passes the hook's result to NewListField; `create` saves and, on success, ends through `leave`,
 * which also serves to quit without a list.
 */
import { useState } from 'react'
import { LONGEST_NAME } from '@/common/recipes'
import { useCreateListMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { AeroTextField, useSave } from '@/ui'
import type { LogRecipe } from './logRecipe'

/** A list that is made on the way to the log. `onEnd` gets it as soon as the service has it. */
export function useNewList(babyId: string, onEnd: (list?: LogRecipe['selectedLists'][number]) => void) {
  const [createList] = useCreateListMutation()
  const [name, setName] = useState('')
  const { isSaving, failure, save, forget } = useSave(translate('library.errorTitle'))

  // Clears name and failure before handing over, so the next visit starts empty. Without an
  // argument it tells `onEnd` that there is no list.
  const leave = (list?: LogRecipe['selectedLists'][number]) => {
    setName('')
    forget()
    onEnd(list)
  }
  const create = () =>
    save(async () => {
      const listTitle = name.trim()
      const { data, error } = await createList({ babyId, listTitle, recipeIds: [] })
      // On an error nothing is left, so the typed name stays for another try. A success without an
      // id ends too, but passes no list, as there would be nothing to refer to it by.
      if (!error) leave(data.listId ? { listId: data.listId, listTitle } : undefined)
      return !error
    })
  return { name, setName, failure, isCreating: isSaving, create, leave }
}

export const NewListField = ({ list }: { list: ReturnType<typeof useNewList> }) => (
  <AeroTextField
    autoFocus
    label={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputLabel')}
    placeholder={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputPlaceholder')}
    maxLength={LONGEST_NAME}
    autoCorrect={false}
    returnKeyType="done"
    editable={!list.isCreating}
    value={list.name}
    onChangeText={list.setName}
  />
)
