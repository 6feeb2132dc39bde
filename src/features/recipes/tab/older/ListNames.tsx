/*
 * Shows the parent's recipe lists as rows, under a header whose icon opens the modal for a new
 * list. A tap on a row hands its id to `onOpen`, the pen opens the same modal with that list in
 * it, and the bin asks before the delete request goes out. No copy of the lists is held in state
 * here, so a row goes away once the caller passes `lists` without it.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useCallback, useMemo, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSharedHeader } from '@/common/collapsingHeader'
import { IconButton } from '@/common/recipes'
import { navigate, useRecipesScroll } from '@/core/navigation'
import { isListSaved, type RecipeList, recipesApi } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { alert } from '@/platform'
import { colors, EmptyState, Rows, type RowsHandle, Text, typography, useBusy } from '@/ui'
import { orOfferAgain } from '../../lists/orOfferAgain'
import { InsteadOfList } from '../InsteadOfList'
import { RecipesHeader } from './RecipesHeader'

const { deleteList } = recipesApi.endpoints

interface ListNamesProps {
  lists: readonly RecipeList[]
  refetch: () => PromiseLike<unknown>
  onOpen: (listId: string) => void
}

/** The parent's lists by name: each can be opened, renamed and deleted. */
export function ListNames({ lists, refetch, onOpen }: ListNamesProps) {
  const dispatch = useAppDispatch()
  const names = useRef<RowsHandle>(null)
  // A press on the navigation tab that is already focused scrolls the rows to the top. While
  // `lists` is empty no `Rows` is mounted and the ref holds null.
  useScrollToTop(names)
  const [isRefreshing, onRefresh] = useBusy(refetch)
  // `listId` is copied to `id`, and `kind` is the same for all, since the rows are of one sort.
  // The fields of the list stay on the row, so `renderRow` can treat it as a `RecipeList` and pass
  // it on whole.
  const rows = useMemo(() => lists.map((list) => ({ ...list, id: list.listId, kind: 'list' })), [lists])
  const onScroll = useSharedHeader(useRecipesScroll().scrollY)
  useLanguage()

  // Depends on `dispatch` alone, so `remove` keeps its identity between renders and doesn't cause
  // `renderRow` to be rebuilt.
  const remove = useCallback(
    ({ babyId, listId }: RecipeList) =>
      alert({
        title: translate('recipes.deleteList'),
        message: translate('recipes.deleteListPrompt'),
        cancelable: false,
        buttons: [
          {
            text: translate('common.delete'),
            style: 'destructive',
            // The request is handed over as a function, so that it is `orOfferAgain` that starts
            // it, and not this line.
            onPress: () => void orOfferAgain(() => dispatch(deleteList.initiate({ babyId, listId }))),
          },
          { text: translate('common.cancel'), style: 'cancel' },
        ],
      }),
    [dispatch],
  )
  const renderRow = useCallback(
    (list: RecipeList) => <ListRow list={list} onOpen={onOpen} onDelete={remove} />,
    [onOpen, remove],
  )
  return (
    <>
      <RecipesHeader
        label={translate('recipes.lists')}
        iconName="addNewCircle"
        iconSize={30}
        iconLabel={translate('recipes.newList')}
        onIconClick={() => navigate('RecipesAddNewListModal')}
      />
      {lists.length === 0 ? (
        <InsteadOfList>
          <EmptyState subTitleTx="recipes.createNewListDescription" />
        </InsteadOfList>
      ) : (
        <Rows ref={names} rows={rows} renderRow={renderRow} onScroll={onScroll} refresh={{ isRefreshing, onRefresh }} />
      )}
    </>
  )
}

interface ListRowProps {
  list: RecipeList
  onOpen: (listId: string) => void
  onDelete: (list: RecipeList) => void
}

function ListRow({ list, onOpen, onDelete }: ListRowProps) {
  // The title goes into the spoken labels too, so that a screen reader can tell the pen and bin of
  // one row from those of the next.
  const { listId, listTitle: name, recipeIds } = list
  // Opening, renaming and deleting all hang on this: a list that isn't saved shows its name and
  // count, but can't be pressed and has no buttons.
  const isSaved = isListSaved(list)
  const button = { iconSize: 20, buttonSize: 30, backgroundColor: colors.transparent }
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        disabled={!isSaved}
        onPress={() => onOpen(listId)}
        style={({ pressed }) => [styles.title, pressed && styles.pressed]}
      >
        <Text text={name} style={styles.name} />
        <Text text={`${recipeIds.length} ${translate('common.recipes')}`} style={styles.count} />
      </Pressable>
      {isSaved && (
        <>
          <IconButton
            {...button}
            iconName="editPen"
            accessibilityLabel={translate('spoken.edit', { name })}
            onPress={() => navigate('RecipesAddNewListModal', { item: list })}
          />
          <IconButton
            {...button}
            iconName="trashBin"
            accessibilityLabel={translate('spoken.delete', { name })}
            onPress={() => onDelete(list)}
          />
        </>
      )}
    </View>
  )
}

/**
 * The top border takes 1 of the row's 52, which leaves 51 for the title. With that minimum height
 * the part that can be pressed fills the row from border to bottom edge. Change the two numbers
 * together.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderColor: colors.palette.neutral500,
  },
  title: { flex: 1, minHeight: 51, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontFamily: typography.primary.medium, fontSize: 16, lineHeight: 22, color: colors.text },
  count: { fontSize: 14, lineHeight: 20, color: colors.text },
})
