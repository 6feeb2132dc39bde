/*
 * Asks for a yes before a list is deleted, and closes only once the service has agreed. The list
 * from the props goes through useSheetOf, which gives the sheet's handle and the list that
 * `remove` acts on. A failed delete leaves the sheet open with its message, so the parent can
 * answer again or cancel.
 */
import Info from 'lucide-react-native/icons/info'
import { StyleSheet, View } from 'react-native'
import { type RecipeList, useDeleteListMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, QuestionSheet, useSave, useSheetOf } from '@/ui'

/** Asks before a list goes; its recipes stay. Open while there is a list. */
export function DeleteListSheet({ list: asked, onClose }: { list?: RecipeList; onClose: () => void }) {
  const babyId = useAppSelector(selectActiveBabyId)
  const { sheet, shown: list } = useSheetOf(asked)
  const [deleteList] = useDeleteListMutation()
  const { isSaving, failure, save, forget } = useSave(translate('library.errorTitle'))
  useLanguage()

  const remove = async () => {
    // There may be no list to act on, as the sheet stays mounted without one.
    if (!list) return
    // The mutation resolves with an `error` instead of throwing, so its absence is turned into the
    // true that `save` is given.
    const isGone = await save(async () => !(await deleteList({ babyId, listId: list.listId })).error)
    if (isGone) sheet.current?.dismiss()
  }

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
      titleStyle={styles.title}
      text={words('description')}
      answer={words('acceptCta')}
      onAnswer={remove}
      isBusy={isSaving}
      failure={failure}
      other={words('cancelCta')}
      otherVariant="secondary"
      onDismiss={() => {
        forget()
        // The owner clears its list here; otherwise the same list would still count as asked
        // about.
        onClose()
      }}
    />
  )
}

const styles = StyleSheet.create({
  title: { ...aeroTheme.text.semibold['2xl'], fontSize: 23 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: aeroTheme.colors.warningTertiary,
  },
})
