import Plus from 'lucide-react-native/icons/plus'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ErrorNote } from '@/common/path'
import { isListSaved, known, type RecipeList, useGetListsQuery } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import {
  AeroBottomSheet,
  AeroButton,
  aeroTheme,
  Loading,
  LoadingFailed,
  Text,
  TickBox,
  useBottomSheetModalRef,
  useBusy,
} from '@/ui'
import { ListNameSheet } from '../../lists/ListNameSheet'

interface RecipeListSelectorProps {
  ref: Ref<{ present: () => void }>
  activeBabyId: string
  recipeId: string
  /** Answers the id of the new list, which holds the recipe, or nothing when it was refused. */
  onCreateNewList: (name: string) => Promise<string | undefined>
  onMultipleListsSelected: (added: RecipeList[], removed: RecipeList[]) => Promise<boolean>
}

/** One sheet goes before the next one comes. */
const SWAP = 300

/** Lets the parent tick the lists that hold a recipe, and make another on the way. */
export function RecipeListSelector(props: RecipeListSelectorProps) {
  const { ref, activeBabyId, recipeId, onCreateNewList, onMultipleListsSelected } = props
  const answer = useGetListsQuery(activeBabyId)
  const lists = known(answer)
  const all = lists.state === 'known' ? lists.data : []
  /** What the parent ticked or took back, by list; every other is as it was. */
  const [wanted, setWanted] = useState<Record<string, boolean>>({})
  const [hasFailed, setHasFailed] = useState(false)
  const selectSheet = useBottomSheetModalRef()
  const nameSheet = useBottomSheetModalRef()
  useLanguage()

  useImperativeHandle(ref, () => ({
    present() {
      setWanted({})
      setHasFailed(false)
      // Another parent may have filled the lists since.
      if (activeBabyId) void answer.refetch()
      selectSheet.current?.present()
    },
  }))

  const holds = ({ recipeIds }: RecipeList) => recipeIds.includes(recipeId)
  const isTicked = (list: RecipeList) => wanted[list.listId] ?? holds(list)

  const [isSaving, apply] = useBusy(async () => {
    const differing = all.filter((list) => isTicked(list) !== holds(list))
    const added = differing.filter((list) => !holds(list))
    const removed = differing.filter(holds)
    setHasFailed(false)
    if (differing.length > 0 && !(await onMultipleListsSelected(added, removed))) return setHasFailed(true)
    selectSheet.current?.dismiss()
  })

  const makeNew = () => {
    selectSheet.current?.dismiss()
    setTimeout(() => nameSheet.current?.present(), SWAP)
  }

  const words = 'tastara.recipesTab.listsTab'
  return (
    <>
      <AeroBottomSheet
        bottomSheetRef={selectSheet}
        title={translate(`${words}.selectListBottomSheet.title`)}
        bottomSheetActions={
          <>
            {hasFailed && <ErrorNote text={translate('library.errorTitle')} />}
            <Pressable accessibilityRole="button" disabled={isSaving} onPress={makeNew} style={styles.create}>
              <Plus size={24} color={colors.brandPrimary} />
              <Text tx={`${words}.createNewList`} style={styles.createLabel} />
            </Pressable>
            <AeroButton text={translate(`${words}.addToListButton`)} loading={isSaving} onPress={apply} />
          </>
        }
      >
        {lists.state === 'loading' && <Loading />}
        {lists.state === 'failed' && <LoadingFailed onRetry={lists.retry} />}
        {lists.state === 'known' && (
          <Text
            tx={`${words}.selectListBottomSheet.description${all.length > 0 ? 'NotEmpty' : 'Empty'}`}
            style={styles.description}
          />
        )}
        <View>
          {all.map((list) => (
            <Pressable
              key={list.listId}
              accessibilityRole="checkbox"
              aria-checked={isTicked(list)}
              disabled={isSaving || !isListSaved(list)}
              onPress={() => setWanted({ ...wanted, [list.listId]: !isTicked(list) })}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text text={list.listTitle} style={styles.name} />
              <TickBox isChosen={isTicked(list)} />
            </Pressable>
          ))}
        </View>
      </AeroBottomSheet>
      <ListNameSheet
        sheet={nameSheet}
        onSave={async (name) => (await onCreateNewList(name)) !== undefined}
        onDismiss={() => selectSheet.current?.present()}
      />
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  description: { ...text.regular.base, paddingBottom: 16, textAlign: 'center', color: colors.textLighter },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 4 },
  pressed: { opacity: 0.6 },
  name: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  create: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  createLabel: { ...text.semibold.base, color: colors.brandPrimary },
})
