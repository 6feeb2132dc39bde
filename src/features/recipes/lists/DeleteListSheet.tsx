import Info from 'lucide-react-native/icons/info'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QuestionSheet } from '@/common/path'
import { type RecipeList, useDeleteListMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, useBusy, useSheetOf } from '@/ui'

/** Asks before a list goes; its recipes stay. Open while there is a list. */
export function DeleteListSheet({ list: asked, onClose }: { list?: RecipeList; onClose: () => void }) {
  const babyId = useAppSelector(selectActiveBabyId)
  const { sheet, shown: list } = useSheetOf(asked)
  const [deleteList] = useDeleteListMutation()
  const [hasFailed, setHasFailed] = useState(false)
  useLanguage()

  const [isDeleting, remove] = useBusy(async () => {
    if (!list) return
    setHasFailed(false)
    const { error } = await deleteList({ babyId, listId: list.listId })
    if (error) setHasFailed(true)
    else sheet.current?.dismiss()
  })

  const words = (key: 'title' | 'description' | 'acceptCta' | 'cancelCta') =>
    translate(`tastara.recipesTab.listsTab.deleteListBottomSheet.${key}`)
  return (
    <QuestionSheet
      sheet={sheet}
      header={
        <View style={styles.circle}>
          <Info size={24} color={aeroTheme.colors.textDarker} />
        </View>
      }
      title={words('title')}
      text={words('description')}
      answer={words('acceptCta')}
      onAnswer={remove}
      isBusy={isDeleting}
      failure={hasFailed && translate('library.errorTitle')}
      other={words('cancelCta')}
      onDismiss={() => {
        setHasFailed(false)
        onClose()
      }}
    />
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: aeroTheme.colors.warningTertiary,
  },
})
