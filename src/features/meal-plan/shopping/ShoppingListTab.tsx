/*
 * Shows the shopping list of the active baby, with what is ticked at the end, and switches between
 * shopping and picking lines to delete. The lines come from the service, the ticks from the store,
 * and the selection lives here; its being undefined or not decides what a press on a box does and
 * whether the DeletePanel shows. Changes go through useListChanges, whose pending ids mark the
 * rows that wait for an answer.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native'
import { known, type ShoppingListLine, useGetShoppingListQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { toggled } from '@/model/toggled'
import { aeroTheme, CustomToast, LoadingFailed, Text } from '@/ui'
import { selectCheckedItems, toggleItemChecked } from '../state'
import { DeletePanel } from './DeletePanel'
import { askForAmount } from './EditQuantityBottomSheet'
import { ListActions } from './ListActions'
import { ShoppingRow } from './ShoppingRow'
import { useListChanges } from './useListChanges'

interface ShoppingListTabProps {
  /** What another page has done to the list. */
  toastMessage?: string
  toastType?: 'success' | 'error'
  onToastShown?: () => void
}

/**
 * A row without a line is the heading over the ticked lines; renderRow tells the two apart by that
 * alone.
 */
type Row = { id: string; line?: ShoppingListLine; isChecked: boolean }

const HEADING: Row = { id: 'checked-header', isChecked: true }
/**
 * One shared array, so that lines stays the same object while there is nothing to show and the
 * rows aren't computed again at each render.
 */
const NOTHING: ShoppingListLine[] = []

/** What is ticked comes after what is still to be bought. */
function rowsOf(lines: readonly ShoppingListLine[], checked: readonly string[]): Row[] {
  // The rows start from the lines, so a ticked id that is no longer in the list adds no row.
  const rows = lines.map((line) => ({ id: line.id, line, isChecked: checked.includes(line.id) }))
  const done = rows.filter(({ isChecked }) => isChecked)
  // For lines a, b and c with b ticked this gives a, c, the heading, b. Both groups keep the order
  // of the service, and with nothing ticked the heading is left out.
  return [...rows.filter(({ isChecked }) => !isChecked), ...(done.length > 0 ? [HEADING, ...done] : [])]
}

export function ShoppingListTab({ toastMessage, toastType, onToastShown }: ShoppingListTabProps) {
  const list = known(useGetShoppingListQuery({ babyId: useAppSelector(selectActiveBabyId) }))
  const checked = useAppSelector(selectCheckedItems)
  const dispatch = useAppDispatch()
  /** The lines that are to be deleted together, while the parent picks them. */
  const [selection, setSelection] = useState<string[]>()
  const { changing, save, remove, removeAll } = useListChanges()
  useLanguage()

  const lines = (list.state === 'known' && list.data.lineShoppingList) || NOTHING
  const rows = useMemo(() => rowsOf(lines, checked), [lines, checked])
  // As a boolean it changes only when the picking starts or ends, so pressBox stays the same from
  // one pick to the next and memoized rows whose own props are unchanged can skip a render.
  const isSelecting = selection !== undefined

  // The inner function is the cleanup, so the picking ends when the page loses focus. The callback
  // has to be stable: a new one at each render would run the cleanup each time and wipe the
  // selection at once.
  useFocusEffect(useCallback(() => () => setSelection(undefined), []))
  useFocusEffect(
    useCallback(() => {
      // This runs at each focus and when a message arrives while the page is in focus. Calling
      // onToastShown gives the owner the chance to drop the message, which would otherwise be
      // shown again at the next focus.
      if (!toastMessage) return
      CustomToast.show({ message: toastMessage, type: toastType })
      onToastShown?.()
    }, [toastMessage, toastType, onToastShown]),
  )

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Leaving the page for good drops a toast that is still waiting.
  useEffect(() => () => clearTimeout(timer.current), [])
  const pressBox = useCallback(
    (id: string, isChecked: boolean) => {
      // While lines are picked, a press changes only the selection and leaves the ticks in the
      // store alone.
      if (isSelecting) return setSelection((ids = []) => toggled(ids, id))
      dispatch(toggleItemChecked(id))
      // isChecked is the state before the press, so true means that the tick has just been taken
      // away, which needs no toast.
      if (isChecked) return
      // Each tick starts the 300 ms anew: ticks at 0, 200 and 400 ms lead to a single toast at 700
      // ms.
      clearTimeout(timer.current)
      // Several ticks in a row are told once.
      timer.current = setTimeout(
        () =>
          CustomToast.show({ message: translate('tastara.shoppingListTab.foodMovedToChecked'), visibilityTime: 2000 }),
        300,
      )
    },
    [isSelecting, dispatch],
  )

  // The boolean that save resolves to is passed on to the sheet as its answer to onSave.
  const edit = useCallback(
    (item: ShoppingListLine) => askForAmount({ item, onSave: (quantity, unit) => save(item.id, quantity, unit) }),
    [save],
  )
  const renderRow = useCallback(
    ({ item: { line, isChecked } }: { item: Row }) =>
      line ? (
        <ShoppingRow
          line={line}
          isChecked={isChecked}
          isSelected={selection?.includes(line.id)}
          isChanging={changing.includes(line.id)}
          onBoxPress={pressBox}
          onEdit={edit}
          onDelete={remove}
        />
      ) : (
        <Text accessibilityRole="header" tx="tastara.shoppingListTab.checkedItemsSection" style={styles.heading} />
      ),
    [selection, changing, pressBox, edit, remove],
  )

  // The early returns stand below all hooks, which have to run in the same order at every render.
  if (list.state === 'failed') return <LoadingFailed onRetry={list.retry} />
  if (list.state === 'loading') {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={colors.brandPrimary} />
      </View>
    )
  }
  return (
    <View style={styles.page}>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={renderRow}
        ListHeaderComponent={<ListActions lines={lines} selection={selection} onSelect={setSelection} />}
        ListEmptyComponent={<Text tx="tastara.shoppingListTab.emptyStateText" style={styles.empty} />}
        contentContainerStyle={styles.list}
        removeClippedSubviews
        initialNumToRender={15}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={50}
        windowSize={21}
      />
      {selection && (
        <DeletePanel
          count={selection.length}
          isDeleting={changing.length > 0}
          onDelete={async () => {
            // If the parent declines the question or the service fails, removeAll gives false and
            // the selection stays, so the same lines can be tried again.
            if (await removeAll(selection)) setSelection(undefined)
          }}
          onCancel={() => setSelection(undefined)}
        />
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { paddingBottom: 80 },
  heading: {
    ...text.semibold.lg,
    marginHorizontal: 20,
    marginTop: 16,
    paddingTop: 16,
    paddingBottom: 4,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
    color: colors.brandPrimary,
  },
  empty: { ...text.regular.base, marginTop: 64, textAlign: 'center', color: colors.textLighter },
})
