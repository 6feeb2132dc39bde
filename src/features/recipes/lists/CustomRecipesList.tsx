/*
 * Shows one list with its title, its edit and delete buttons and a row of its recipes, or a note
 * when it has none. Whether the list is saved decides what can be done: until then both buttons
 * are disabled and recipes can't be removed. Nothing is written here; each action hands the list
 * to a callback of the parent component.
 */
import Pencil from 'lucide-react-native/icons/pencil'
import Trash from 'lucide-react-native/icons/trash-2'
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { useMealMarks } from '@/common/recipes'
import { isListSaved, type RecipeList } from '@/core/rest'
import { translate } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { aeroTheme, Text } from '@/ui'
import { RecipeRow } from '../tab/RecipeRow'

/**
 * A list together with the cards of its recipes, which the row needs to draw them.
 */
export type ShownList = RecipeList & { recipes: readonly RecipeCard[] }

interface CustomRecipesListProps {
  list: ShownList
  marksOf: ReturnType<typeof useMealMarks>['marksOf']
  onEdit: (list: RecipeList) => void
  onDelete: (list: RecipeList) => void
  /**
   * The component is memoized, so the callbacks and marksOf should keep their identity between
   * renders, or every list is drawn again.
   */
  onRemoveRecipe: (list: RecipeList, recipe: RecipeCard) => void
}

/** One of the parent's own lists. */
export const CustomRecipesList = memo(function CustomRecipesList(props: CustomRecipesListProps) {
  const { list, marksOf, onEdit, onDelete, onRemoveRecipe } = props
  const { listTitle: name, recipes } = list
  // Guards edit, delete and remove alike. For an unsaved list the row gets no onRemove at all,
  // rather than one that does nothing.
  const isSaved = isListSaved(list)
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <Text accessibilityRole="header" text={name} style={styles.name} />
        <ListAction
          Icon={Pencil}
          label={translate('spoken.edit', { name })}
          isOn={isSaved}
          onPress={() => onEdit(list)}
        />
        <ListAction
          Icon={Trash}
          label={translate('spoken.delete', { name })}
          isOn={isSaved}
          onPress={() => onDelete(list)}
        />
      </View>
      {recipes.length === 0 ? (
        <Text tx="tastara.recipesTab.listsTab.noLists" style={styles.empty} />
      ) : (
        <RecipeRow
          recipes={recipes}
          marksOf={marksOf}
          onRemove={isSaved ? (recipe) => onRemoveRecipe(list, recipe) : undefined}
        />
      )}
    </View>
  )
})

type ListActionProps = { Icon: typeof Pencil; label: string; isOn: boolean; onPress: () => void }

/**
 * The button is 32 high and its hitSlop adds 6 above and below, which makes 44 to touch. A
 * disabled button is pale in the same way as a pressed one.
 */
const ListAction = ({ Icon, label, isOn, onPress }: ListActionProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={label}
    disabled={!isOn}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={({ pressed }) => [styles.action, (pressed || !isOn) && styles.pale]}
  >
    <Icon size={18} color={colors.brandPrimary} />
  </Pressable>
)

/**
 * Stands below the components, which read it only when they render, but has to stay above the
 * styles, which read it at once.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  name: { ...text.semibold['2xl'], flex: 1, color: colors.brandPrimary },
  action: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.5 },
  empty: {
    ...text.regular.base,
    fontSize: 17,
    paddingVertical: 16,
    paddingHorizontal: 32,
    textAlign: 'center',
    color: colors.textLighter,
  },
})
