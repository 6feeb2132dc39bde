/*
 * Shows the parent's lists under a button for a new one, and carries out what is asked of them.
 * useShownLists supplies the lists with their recipes, and from these come the meal marks and the
 * rows. Creating and renaming go through the name sheet, deleting through a sheet that is open
 * while `deleted` holds a list, and removing a recipe happens at once with a toast to undo it.
 * Without data the page shows a retry or placeholders, and without lists an invitation to make the
 * first.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native'
import Plus from 'lucide-react-native/icons/plus'
import { useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { MealsNotKnown, useMealMarks } from '@/common/recipes'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { whetherSaved } from '@/common/whetherSaved'
import { useRecipesScroll } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type RecipeList, useCreateListMutation, useEditListMutation } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { AeroButton, aeroTheme, CustomToast, LoadingFailed, Rows, type RowsHandle, Text, useBusy } from '@/ui'
import { leaveSearch } from '../tab/actions'
import { useMealsTabV3Context } from '../tab/MealsTabV3Context'
import { PlaceholderStrips } from '../tab/PlaceholderStrips'
import { CustomRecipesList, type ShownList } from './CustomRecipesList'
import { DeleteListSheet } from './DeleteListSheet'
import { askForListName } from './ListNameSheet'
import { RecipesHeaderV3 } from './RecipesHeaderV3'
import { useShownLists } from './useShownLists'

/** With fewer lists the page is too short for its header to give way. */
const FEW = 3

/** Heads the lists and scrolls along. */
const NEW_LIST = { id: 'new list', kind: 'button' }

/** The parent's own lists: they are made, named, emptied and deleted here, and filled from the recipes. */
export function MealListsV3({ activeBabyId: babyId }: { activeBabyId: string }) {
  const dispatch = useAppDispatch()
  const { shown, retry, refetch } = useShownLists(babyId)
  // All recipes of all lists are joined into one array for the marks. The memo keeps that array
  // the same until the lists change.
  const { marksOf, contents } = useMealMarks(useMemo(() => shown?.flatMap(({ recipes }) => recipes), [shown]))
  const [createList] = useCreateListMutation()
  const [editList] = useEditListMutation()
  const [deleted, setDeleted] = useState<RecipeList>()
  const page = useRef<RowsHandle>(null)
  useScrollToTop(page)
  useLanguage()

  // The third argument is true while the lists are unknown and from four lists on; with three or
  // fewer it is false.
  const onScroll = useCollapsingHeader(useMealsTabV3Context(), useRecipesScroll().scrollY, !shown || shown.length > FEW)
  const [isRefreshing, refresh] = useBusy(() => {
    // Pulling to refresh also leaves the search. The refetch promise is returned so that useBusy
    // can follow it to its end.
    dispatch(leaveSearch())
    return refetch()
  })

  // A page that opens above the tab leaves no question behind.
  useFocusEffect(useCallback(() => () => setDeleted(undefined), []))

  // The callbacks handed to the rows are memoized, since CustomRecipesList is too and would
  // otherwise be drawn again on each render.
  const rename = useCallback(
    (renamed: RecipeList) =>
      askForListName({
        babyId,
        renamed,
        // whetherSaved turns the result into the answer the sheet expects: a boolean, or a text
        // with the reason.
        onSave: async (listTitle) => whetherSaved(await editList({ babyId, listId: renamed.listId, listTitle })),
      }),
    [babyId, editList],
  )
  const makeList = useCallback(
    () =>
      askForListName({
        babyId,
        async onSave(listTitle) {
          const { error } = await createList({ babyId, listTitle, recipeIds: [] })
          // False tells the sheet that the write failed. The event below is sent only for a list
          // that was really made.
          if (error) return false
          trackPostHog(POSTHOG_EVENTS.mealNewListCreated, { source: 'meals-lists-tab', listName: listTitle })
          return true
        },
      }),
    [babyId, createList],
  )

  const removeRecipe = useCallback(
    async ({ listId }: RecipeList, { id, title: recipeTitle }: RecipeCard) => {
      // One key for this recipe in this list, shared by the refusal message and the undo toast.
      // List 5 and recipe 9 give 'list 5/9'.
      const about: Subject = `list ${listId}/${id}`
      // Removing and undoing are the same request with another key: { remove: ['9'] } or { add:
      // ['9'] }. Both report a refusal through tellIfRefused, which is why the undo can ignore the
      // result.
      const write = async (change: 'add' | 'remove') =>
        tellIfRefused(!(await editList({ babyId, listId, [change]: [id] })).error, about)
      // After a refusal the recipe is still in the list, so there is nothing to undo and no toast.
      if (!(await write('remove'))) return
      const words = (key: 'recipeRemovedToast' | 'recipeRemovedToastUndo') =>
        translate(`tastara.recipesTab.listsTab.${key}`, { recipeTitle })
      CustomToast.show({
        message: words('recipeRemovedToast'),
        about,
        visibilityTime: 4000,
        action: { text: words('recipeRemovedToastUndo'), onPress: () => void write('add') },
      })
    },
    [babyId, editList],
  )

  // Stays undefined until the lists are known. Otherwise the button always counts as a row, so a
  // length of 1 means that there are no lists, and two lists give 3.
  const rows = useMemo(() => shown && [NEW_LIST, ...shown], [shown])
  // The button row has an `id` but no `listId`, and that is what tells the two kinds apart.
  const renderRow = useCallback(
    (row: ShownList | typeof NEW_LIST) =>
      'listId' in row ? (
        <CustomRecipesList
          list={row}
          marksOf={marksOf}
          onEdit={rename}
          onDelete={setDeleted}
          onRemoveRecipe={removeRecipe}
        />
      ) : (
        <RecipesHeaderV3 onPress={makeList} />
      ),
    [marksOf, rename, removeRecipe, makeList],
  )

  return (
    <View style={styles.tab}>
      {rows && rows.length > 1 ? (
        <>
          <AllergiesNotKnown />
          <MealsNotKnown contents={contents} />
          <Rows
            ref={page}
            rows={rows}
            renderRow={renderRow}
            onScroll={onScroll}
            refresh={{ isRefreshing, onRefresh: refresh }}
          />
        </>
      ) : rows ? (
        <View style={styles.empty}>
          <Text tx="tastara.recipesTab.listsTab.description" style={styles.note} />
          <AeroButton
            variant="secondary"
            leftIcon={<Plus size={24} color={colors.brandPrimary} />}
            text={translate('tastara.recipesTab.listsTab.cta')}
            containerStyle={styles.firstList}
            onPress={makeList}
          />
        </View>
      ) : retry ? (
        <LoadingFailed onRetry={retry} />
      ) : (
        <PlaceholderStrips />
      )}
      <DeleteListSheet list={deleted} onClose={() => setDeleted(undefined)} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  tab: { flex: 1 },
  empty: { gap: 24, paddingTop: 48, paddingHorizontal: 32 },
  firstList: { borderColor: '#1A212D' },
  note: { ...text.regular.base, fontSize: 17, textAlign: 'center', color: colors.textLighter },
})
