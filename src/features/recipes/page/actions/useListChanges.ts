/*
 * Sends list changes for one recipe to the server and shows a toast once they have succeeded. Both
 * returned functions answer with a boolean, false meaning that something was refused, and leave it
 * to the caller to show the failure. Edits run through write, which the undo action of the removal
 * toast uses again to put the recipe back.
 */
import { forBaby } from '@/common/babies'
import { openRecipesTab } from '@/common/recipes'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type ListChanges, type RecipeList, useCreateListMutation, useEditListMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

const LONG = 4000

/**
 * Gives the first title and the number of lists: Soups, Snacks and Lunch become Soups with count
 * 3. An empty array would still count 1, so it is meant for at least one list.
 */
const namesOf = ([list, ...others]: readonly RecipeList[]) => ({
  listTitle: list?.listTitle ?? '',
  count: others.length + 1,
})

/** Files a recipe in lists and takes it out of them, and tells what was done. */
export function useListChanges(babyId: string, recipe: { id: string; shownTitle: string }) {
  const [createList] = useCreateListMutation()
  const [editList] = useEditListMutation()
  // Sends one edit per list, all at the same time. A refused mutation resolves with an error
  // instead of throwing, so every answer is looked at; no lists at all count as success.
  const write = async (lists: readonly RecipeList[], changesOf: (list: RecipeList) => ListChanges) => {
    const answers = await Promise.all(
      lists.map((list) => editList({ babyId, listId: list.listId, ...changesOf(list) })),
    )
    return answers.every(({ error }) => !error)
  }
  const ids = [recipe.id]
  const goToList = {
    text: translate('tastara.recipesTab.listsTab.recipeAddedToastAction'),
    onPress: forBaby(babyId, () => openRecipesTab('lists')),
  }

  return {
    /** Answers whether there is a new list, which holds the recipe. */
    async createNewList(listTitle: string): Promise<boolean> {
      // The recipe goes along in the create call, so no second edit is needed to file it.
      const { error } = await createList({ babyId, listTitle, recipeIds: [recipe.id] })
      if (error) return false
      trackPostHog(POSTHOG_EVENTS.mealNewListCreated, { source: 'recipe-details', listName: listTitle })
      const words = { listTitle, recipeTitle: recipe.shownTitle }
      const message = translate('tastara.recipesTab.listsTab.listCreatedToast', words)
      CustomToast.show({ message, visibilityTime: LONG, action: goToList })
      return true
    },

    /** False when a list could not be saved: another try changes only what is missing. */
    async changeLists(added: readonly RecipeList[], removed: readonly RecipeList[]): Promise<boolean> {
      // Both groups are sent together and neither is rolled back: if one edit fails, those that
      // went through stay saved and no toast appears.
      const saved = await Promise.all([write(added, () => ({ add: ids })), write(removed, () => ({ remove: ids }))])
      if (saved.includes(false)) return false
      // The ids are joined with commas by the template: lists a and b with recipe r give "list
      // a,b/r".
      const about: Subject = `list ${[...added, ...removed].map(({ listId }) => listId)}/${recipe.id}`

      // A toast is shown only when all changes go one way; a mix of added and removed lists is
      // saved without one.
      if (removed.length === 0) {
        const key = added.length > 1 ? 'recipeAddedToastMultiple' : 'recipeAddedToast'
        const message = translate(`tastara.recipesTab.listsTab.${key}`, namesOf(added))
        CustomToast.show({ message, about, visibilityTime: LONG, action: goToList })
      } else if (added.length === 0) {
        const key = removed.length > 1 ? 'removedFromListsMultipleToast' : 'removedFromListsToast'
        const words = (name: typeof key | 'removedFromListsToastAction') =>
          translate(`tastara.recipeDetailsScreen.actions.${name}`, namesOf(removed))
        // The lists passed in still have the recipe ids from before the removal, so the old
        // position can be read from them: in [x, r, y] recipe r goes back at 1.
        const putBack = ({ recipeIds }: RecipeList) => ({ add: ids, at: recipeIds.indexOf(recipe.id) })
        const onPress = async () => void tellIfRefused(await write(removed, putBack), about)
        CustomToast.show({
          message: words(key),
          about,
          action: { text: words('removedFromListsToastAction'), onPress },
        })
      }
      return true
    },
  }
}
