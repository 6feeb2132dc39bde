import { openRecipesTab } from '@/common/recipes'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type RecipeList, useCreateListMutation, useEditListMutation } from '@/core/rest'
import { translate } from '@/i18n'
import type { useAeroToast } from '@/ui'

export type ShowToast = ReturnType<typeof useAeroToast>['showToast']

const goToLists = () => openRecipesTab('lists')

const namesOf = ([list, ...others]: readonly RecipeList[]) => ({
  listTitle: list?.listTitle ?? '',
  count: others.length + 1,
})

/** Files a recipe in lists and takes it out of them, and tells what was done. */
export function useListChanges(babyId: string, recipe: { id: string; shownTitle: string }, showToast: ShowToast) {
  const [createList] = useCreateListMutation()
  const [editList] = useEditListMutation()
  const write = async ({ listId, listTitle }: RecipeList, recipeIds: string[]) => {
    const { error } = await editList({ babyId, listId, listTitle, recipeIds })
    return !error
  }
  const goToList = translate('tastara.recipesTab.listsTab.recipeAddedToastAction')

  return {
    /** Answers the id of the new list, which holds the recipe, or nothing when the service refused it. */
    async createNewList(listTitle: string): Promise<string | undefined> {
      const { data } = await createList({ babyId, listTitle, recipeIds: [recipe.id] })
      if (!data) return undefined
      trackPostHog(POSTHOG_EVENTS.mealNewListCreated, { source: 'recipe-details', listName: listTitle })
      const words = { listTitle, recipeTitle: recipe.shownTitle }
      showToast(translate('tastara.recipesTab.listsTab.listCreatedToast', words), 'success', 4000, goToList, goToLists)
      return data.listId
    },

    /** False when a list could not be saved: another try changes only what is missing. */
    async changeLists(added: readonly RecipeList[], removed: readonly RecipeList[]): Promise<boolean> {
      const withRecipe = ({ recipeIds }: RecipeList) =>
        recipeIds.includes(recipe.id) ? recipeIds : [...recipeIds, recipe.id]
      const saved = await Promise.all([
        ...added.map((list) => write(list, withRecipe(list))),
        ...removed.map((list) =>
          write(
            list,
            list.recipeIds.filter((id) => id !== recipe.id),
          ),
        ),
      ])
      if (saved.includes(false)) return false

      if (removed.length === 0) {
        const key = added.length > 1 ? 'recipeAddedToastMultiple' : 'recipeAddedToast'
        const message = translate(`tastara.recipesTab.listsTab.${key}`, namesOf(added))
        showToast(message, 'success', 4000, goToList, goToLists)
      } else if (added.length === 0) {
        const key = removed.length > 1 ? 'removedFromListsMultipleToast' : 'removedFromListsToast'
        const words = (name: typeof key | 'removedFromListsToastAction') =>
          translate(`tastara.recipeDetailsScreen.actions.${name}`, namesOf(removed))
        const undo = async () => {
          const restored = await Promise.all(removed.map((list) => write(list, list.recipeIds)))
          if (restored.includes(false)) showToast(translate('library.errorTitle'), 'error')
        }
        showToast(words(key), 'success', 3000, words('removedFromListsToastAction'), undo)
      }
      return true
    },
  }
}
