/*
 * Shows a bottom sheet in which one recipe is put into lists or taken out of them, and swaps it
 * for a naming form while a new list is made. Ticks are kept in local state as overrides on the
 * fetched lists, and nothing is sent until the main button is pressed. Then the lists that differ
 * are split into those that gain the recipe and those that lose it, and both groups go to
 * changeLists. A new list takes the other way: it is created as soon as its form is saved, with
 * the recipe already in it.
 */
import Plus from 'lucide-react-native/icons/plus'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { isListSaved, known, type RecipeList, useGetListsQuery } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import {
  AeroBottomSheet,
  AeroButton,
  aeroTheme,
  ErrorNote,
  Loading,
  LoadingFailed,
  Text,
  TickBox,
  useOpenSheet,
  useSave,
} from '@/ui'
import { ListNameForm, nameTitle } from '../../lists/ListNameSheet'
import { useListChanges } from './useListChanges'

interface RecipeListSelectorProps {
  babyId: string
  recipe: { id: string; shownTitle: string }
}

const words = 'tastara.recipesTab.listsTab'

/** Lets the parent tick the lists that hold a recipe, and make another on the way. */
export function RecipeListSelector({ babyId, recipe }: RecipeListSelectorProps) {
  const { createNewList, changeLists } = useListChanges(babyId, recipe)
  // Another parent may have filled the lists since.
  const lists = known(useGetListsQuery(babyId, { refetchOnMountOrArgChange: true }))
  // While the lists load or have failed this is empty, so no rows are drawn and apply finds
  // nothing to change.
  const all = lists.state === 'known' ? lists.data : []
  /** What the parent ticked or took back, by list; every other is as it was. */
  const [wanted, setWanted] = useState<Record<string, boolean>>({})
  /** Of a new list, while it is typed. */
  const [name, setName] = useState<string>()
  // The sheet has its own save for the ticks and the form has another, so a failure to create a
  // list shows in the form and not above the list buttons.
  const { sheet, isSaving, save } = useOpenSheet()
  const naming = useSave(translate('library.errorTitle'))
  useLanguage()

  const holds = ({ recipeIds }: RecipeList) => recipeIds.includes(recipe.id)
  // A stored false must win over the fetched list, which ?? allows and || would not: with the
  // recipe in list a and wanted { a: false }, the row is unticked.
  const isTicked = (list: RecipeList) => wanted[list.listId] ?? holds(list)

  const apply = () => {
    // A tick that was set and taken back drops out here: the list lacks the recipe, wanted says
    // false, and false equals false.
    const differing = all.filter((list) => isTicked(list) !== holds(list))
    const added = differing.filter((list) => !holds(list))
    return save(async () => differing.length === 0 || changeLists(added, differing.filter(holds)))
  }
  // Dismissing the form is not leaving the selector: without a name the lists are drawn again, and
  // the sheet that just closed is presented once more.
  const backToLists = () => {
    setName(undefined)
    sheet.sheet.current?.present()
  }
  // The name is cleared only after success, so a failed try leaves the typed text in the form.
  const make = async (listTitle: string) => {
    if (await naming.save(() => createNewList(listTitle))) setName(undefined)
  }

  // The test is against undefined because an empty name also means that the form is open: the
  // create button starts it with ''.
  if (name !== undefined) {
    return (
      <AeroBottomSheet
        bottomSheetRef={sheet.sheet}
        title={translate(`${words}.createListBottomSheet.title`)}
        titleStyle={nameTitle}
        isHeld={naming.isSaving}
        onDismiss={backToLists}
      >
        <ListNameForm
          text={name}
          onText={setName}
          button={translate('recipes.addNewList')}
          isSaving={naming.isSaving}
          failure={naming.failure}
          onSave={() => make(name.trim())}
        />
      </AeroBottomSheet>
    )
  }
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet.sheet}
      title={translate(`${words}.selectListBottomSheet.title`)}
      bottomSheetActions={
        <>
          {sheet.failure ? <ErrorNote text={sheet.failure} /> : null}
          <Pressable accessibilityRole="button" disabled={isSaving} onPress={() => setName('')} style={styles.create}>
            <Plus size={24} color={colors.brandPrimary} />
            <Text tx={`${words}.createNewList`} style={styles.createLabel} />
          </Pressable>
          <AeroButton text={translate(`${words}.addToListButton`)} loading={isSaving} onPress={apply} />
        </>
      }
      onDismiss={sheet.onDismiss}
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
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  description: { ...text.regular.base, paddingBottom: 16, textAlign: 'center', color: colors.textLighter },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16 },
  pressed: { opacity: 0.6 },
  name: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  create: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  createLabel: { ...text.semibold.base, color: colors.brandPrimary },
})
