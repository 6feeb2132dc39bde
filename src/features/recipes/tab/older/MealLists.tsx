import { useState } from 'react'
import { known, useGetAllRecipesQuery, useGetListsQuery } from '@/core/rest'
import { LoadingFailed, TwoPages } from '@/ui'
import { InsteadOfList } from '../InsteadOfList'
import { PlaceholderStrips } from '../PlaceholderStrips'
import { ListNames } from './ListNames'
import { MealsOfList } from './MealsOfList'

/** The parent's own lists, and beside them the meals of the one that was opened last. */
export function MealLists({ activeBabyId }: { activeBabyId: string }) {
  // Another parent may have filled the lists since.
  const answer = useGetListsQuery(activeBabyId, { refetchOnMountOrArgChange: true })
  // The names of the lists don't wait for it.
  const catalogue = useGetAllRecipesQuery()
  const [chosen, setChosen] = useState<string>()
  const [isListOpen, setListOpen] = useState(false)

  const lists = known(answer)
  if (lists.state === 'failed') {
    return (
      <InsteadOfList>
        <LoadingFailed onRetry={lists.retry} />
      </InsteadOfList>
    )
  }
  if (lists.state === 'loading') return <PlaceholderStrips />
  const list = lists.data.find(({ listId }) => listId === chosen)
  return (
    <TwoPages isSecondShown={isListOpen && list !== undefined} onBack={() => setListOpen(false)}>
      <ListNames
        lists={lists.data}
        refetch={answer.refetch}
        onOpen={(listId) => {
          setChosen(listId)
          setListOpen(true)
        }}
      />
      {list && (
        <MealsOfList
          key={list.listId}
          list={list}
          catalogue={known(catalogue)}
          refetch={() => Promise.all([answer.refetch(), catalogue.refetch()])}
          onBack={() => setListOpen(false)}
        />
      )}
    </TwoPages>
  )
}
