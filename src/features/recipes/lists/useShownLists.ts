import { useMemo } from 'react'
import { dataOf, known, useGetAllRecipesQuery, useGetListsQuery } from '@/core/rest'
import type { ShownList } from './CustomRecipesList'

/** The baby's lists with those of their recipes that the catalogue still holds, in the parent's order. */
export function useShownLists(babyId: string) {
  // Another parent may have filled the lists since.
  const answer = useGetListsQuery(babyId, { refetchOnMountOrArgChange: true })
  const answers = [known(answer), known(useGetAllRecipesQuery())] as const
  const [lists, catalogue] = [dataOf(answers[0]), dataOf(answers[1])]
  const shown = useMemo(() => {
    // Without lists there is nothing to look up.
    if (!lists || (!catalogue && lists.length > 0)) return undefined
    const cards = new Map(catalogue?.recipes.map((card) => [card.id, card]))
    return lists.map((list): ShownList & { id: string; kind: string } => ({
      ...list,
      id: list.listId,
      kind: 'list',
      recipes: list.recipeIds.flatMap((id) => cards.get(id) ?? []),
    }))
  }, [lists, catalogue])
  const failed = answers.find(({ state }) => state === 'failed')
  return { shown, retry: failed?.state === 'failed' ? failed.retry : undefined, refetch: answer.refetch }
}
