import { useState } from 'react'
import { LONGEST_NAME } from '@/common/recipes'
import { useCreateListMutation } from '@/core/rest'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { AeroTextField, useBusy } from '@/ui'
import { setCurrentStep, setSelectedLists } from './slice'

/** A list that is made on the way to the log: it is ticked as soon as the service has it. */
export function useNewList() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const [createList] = useCreateListMutation()
  const [name, setName] = useState('')
  const [hasFailed, setHasFailed] = useState(false)

  const leave = () => {
    setName('')
    setHasFailed(false)
    dispatch(setCurrentStep('addDetails'))
  }
  const [isCreating, create] = useBusy(async () => {
    setHasFailed(false)
    const listTitle = name.trim()
    const { data } = await createList({ babyId, listTitle, recipeIds: [] })
    if (!data) return setHasFailed(true)
    dispatch(setSelectedLists([...store.getState().logRecipe.selectedLists, { listId: data.listId, listTitle }]))
    leave()
  })
  return { name, setName, hasFailed, isCreating, create, leave }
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
