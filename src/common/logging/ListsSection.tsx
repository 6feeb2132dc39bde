/*
 * Lets the parent choose which of their lists a meal goes into. The outer part is a heading that
 * folds the rows in and out, with the open state held by the caller. The inner part loads the
 * lists and turns taps into a new selection, which goes up through `onChange`. Nothing is written
 * to the lists here; the selection is only collected.
 */
import ListChecks from 'lucide-react-native/icons/list-checks'
import Minus from 'lucide-react-native/icons/minus'
import Plus from 'lucide-react-native/icons/plus'
import { Pressable, StyleSheet, View } from 'react-native'
import { isListSaved, known, type RecipeList, useGetListsQuery } from '@/core/rest'
import { aeroTheme, Loading, LoadingFailed, Text, TickBox } from '@/ui'
import { AddRow } from './AddRow'
import type { LogRecipe } from './logRecipe'

/**
 * Taken from `LogRecipe`, so the selection here can't drift from the shape that is saved.
 */
type Selected = LogRecipe['selectedLists']

interface ListsProps {
  babyId: string
  selected: Selected
  /**
   * Receives the whole new selection, not just the list that was tapped.
   */
  onChange: (selected: Selected) => void
  onNew: () => void
}

interface ListsSectionProps extends ListsProps {
  /**
   * Also decides whether the lists are loaded, since the rows are mounted only while this is true.
   */
  isOpen: boolean
  disabled: boolean
  onToggle: () => void
}

/** The parent's own lists, into which the meal goes when it is saved. */
export const ListsSection = ({ isOpen, disabled, onToggle, ...lists }: ListsSectionProps) => {
  const Sign = isOpen ? Minus : Plus
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={onToggle}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <ListChecks size={20} color={colors.textLighter} />
        <Text tx="tastara.recipeDetailsScreen.logRecipe.addToList" style={styles.title} />
        <Sign size={20} color={colors.brandPrimary} />
      </Pressable>
      {isOpen && <Lists {...lists} />}
    </View>
  )
}

/**
 * Mounted on opening and unmounted on closing, so each opening fetches anew and doesn't rely on
 * cached lists.
 */
function Lists({ babyId, selected, onChange, onNew }: ListsProps) {
  // Another parent may have filled the lists since.
  const lists = known(useGetListsQuery(babyId, { refetchOnMountOrArgChange: true }))

  // Removes the list if it is there and adds it at the end if it isn't. With A and B selected,
  // tapping A leaves only B, which is shorter, so B is the result. Tapping C removes nothing, so
  // the result is A, B, C.
  const toggle = ({ listId, listTitle }: RecipeList) => {
    const others = selected.filter((list) => list.listId !== listId)
    // Just the id and the title are kept, whatever else the loaded list carries.
    onChange(others.length < selected.length ? others : [...selected, { listId, listTitle }])
  }

  // The row for a new list stands outside the three states, so it can be used while the lists load
  // or after they have failed.
  return (
    <View style={styles.lists}>
      {lists.state === 'loading' && <Loading />}
      {lists.state === 'failed' && <LoadingFailed onRetry={lists.retry} />}
      {lists.state === 'known' &&
        lists.data.map((list) => {
          // Compared by id, because the selection holds small copies and never the loaded objects
          // themselves.
          const isChosen = selected.some(({ listId }) => listId === list.listId)
          return (
            <Pressable
              key={list.listId}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              disabled={!isListSaved(list)}
              onPress={() => toggle(list)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text text={list.listTitle} style={styles.name} />
              <TickBox isChosen={isChosen} />
            </Pressable>
          )
        })}
      <AddRow tx="tastara.recipesTab.listsTab.createNewList" onPress={onNew} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  title: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
  lists: { paddingLeft: 30 },
  name: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
})
