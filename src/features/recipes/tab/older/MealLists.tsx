import { useState } from 'react'
import { useRecipesScroll } from '@/core/navigation'
import { LoadingFailed, TwoPages, useBusy } from '@/ui'
import { useShownLists } from '../../lists/useShownLists'
import { InsteadOfList } from '../InsteadOfList'
import { PlaceholderStrips } from '../PlaceholderStrips'
import { ListNames } from './ListNames'
import { MealsOfList } from './MealsOfList'

/** The parent's own lists, and beside them the meals of the one that was opened last. */
export function MealLists({ activeBabyId }: { activeBabyId: string }) {
  const { shown, retry, refetch } = useShownLists(activeBabyId)
  const { scrollY } = useRecipesScroll()
  const [chosen, setChosen] = useState<string>()
  const [isListOpen, setListOpen] = useState(false)
  const [isRefreshing, onRefresh] = useBusy(refetch)
  const refresh = { isRefreshing, onRefresh }

  if (!shown && retry) {
    return (
      <InsteadOfList>
        <LoadingFailed onRetry={retry} />
      </InsteadOfList>
    )
  }
  if (!shown) return <PlaceholderStrips />
  const list = shown.find(({ listId }) => listId === chosen)
  const turnTo = (isOpen: boolean) => {
    scrollY?.set(0)
    setListOpen(isOpen)
  }
  return (
    <TwoPages isSecondShown={isListOpen && list !== undefined} onBack={() => turnTo(false)}>
      <ListNames
        lists={shown}
        refresh={refresh}
        onOpen={(listId) => {
          setChosen(listId)
          turnTo(true)
        }}
      />
      {list && <MealsOfList key={list.listId} list={list} refresh={refresh} onBack={() => turnTo(false)} />}
    </TwoPages>
  )
}
