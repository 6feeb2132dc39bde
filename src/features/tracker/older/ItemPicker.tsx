/*
 * Shows one page on which foods, allergens or meals are ticked for the log, whichever kind it is
 * given. What the caller found is merged with the items already chosen, and the rows are drawn
 * from that merged list. Ticks go straight to the store through setOlderItems and come back as
 * selectedFoods, so no second copy of the selection is held here. Confirming stores the selection
 * once more, together with the parent's own item, and moves on to the preview.
 */
import { useFocusEffect } from '@react-navigation/native'
import Nut from 'lucide-react-native/icons/nut'
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AllergiesNotKnown, useBabyInFront } from '@/common/babies'
import {
  OlderPickerRow,
  OwnFoodRow,
  type PickedList,
  PickerPage,
  useOwnItem,
  type usePickedSearch,
} from '@/common/picking'
import { navigate, Routes } from '@/core/navigation'
import { store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { ownFood } from '@/model/foods'
import { isFoundBy } from '@/model/texts'
import { aeroTheme, SearchInput } from '@/ui'
import type { TrackerSelectedFood } from '../wizards/chosenFoods'
import { ItemMark } from './ItemMark'
import { kinds } from './kinds'
import { olderWizard, setOlderItems } from './olderLog'

interface ItemPickerProps {
  kind: 'food' | 'allergen' | 'meal'
  search: ReturnType<typeof usePickedSearch>
  /**
   * The items to offer for the current search, already in the shape that the log stores.
   */
  found: readonly TrackerSelectedFood[]
  /** Where they come from elsewhere than from the search. */
  list?: PickedList
}

/**
 * A Map keeps the place of the first item with an id but the value of the last. From a, b and a
 * newer a comes the newer a, then b, so a row keeps its place in front and still shows the latest
 * data.
 */
const withoutRepeats = (items: readonly TrackerSelectedFood[]) => [
  ...new Map(items.map((item) => [item.id, item])).values(),
]

/**
 * One shared empty array, so that the list gets the same reference on each render while a newer
 * search is loading.
 */
const NONE: readonly TrackerSelectedFood[] = []

const isOwn = ({ isCustom }: TrackerSelectedFood) => isCustom === true

/** Each tick is kept at once, so that the way there and back changes nothing. */
export function ItemPicker({ kind, search, found, list }: ItemPickerProps) {
  const dispatch = useAppDispatch()
  const { selectedFoods: chosen, babyId } = useAppSelector(olderWizard.of)
  // Built from the chosen items, so own.all is the selection that the button counts, that
  // canConfirm checks and that onConfirm stores.
  const own = useOwnItem<TrackerSelectedFood>(chosen, ownFood)
  const { text, setText, isBlank } = search
  const { newer }: PickedList = list ?? search.list
  const words = kinds[kind]
  useBabyInFront(babyId)

  /** They stand in front until the next search, or a row would jump from under the thumb. */
  const [before, setBefore] = useState<TrackerSelectedFood[]>([])
  // Runs when the page gains focus and again when the search turns blank or stops being so. It
  // reads the store directly instead of chosen, because with chosen as a dependency each tick
  // would run it again and move rows.
  useFocusEffect(
    useCallback(() => {
      if (isBlank) setBefore(olderWizard.of(store.getState()).selectedFoods.filter((item) => !isOwn(item)))
    }, [isBlank]),
  )

  // Own items stand first, the latest first. With a search, before is left out, so a ticked item
  // that was not found has no row but stays chosen.
  const items = useMemo(() => {
    const own = chosen.filter(isOwn).reverse()
    if (isBlank) return withoutRepeats([...own, ...before, ...found])
    // "Carrots" finds "Grandma's carrot soup" too.
    const wanted = text.trim().replace(/s$/i, '')
    return withoutRepeats([...own.filter(({ title }) => isFoundBy(title, wanted)), ...found])
  }, [chosen, before, found, isBlank, text])

  const choose = useCallback((next: TrackerSelectedFood[]) => void dispatch(setOlderItems(next)), [dispatch])
  const renderRow = useCallback(
    ({ item }: { item: TrackerSelectedFood }) => {
      // If taking the item out makes the list shorter, it was chosen, and others is already the
      // selection without it. Otherwise a tick appends it, so the order of ticking is kept.
      const others = chosen.filter(({ id }) => id !== item.id)
      const isChosen = others.length < chosen.length
      return (
        <OlderPickerRow
          title={item.title}
          picture={item.image?.sizes?.md}
          badge={<ItemMark item={item} />}
          isChosen={isChosen}
          onToggle={() => choose(isChosen ? others : [...chosen, item])}
        />
      )
    },
    [chosen, choose],
  )

  return (
    <PickerPage
      babies={babyId ? 'fixed' : 'choice'}
      title={translate(words.title)}
      searchField={
        <SearchInput
          placeholderText={translate(words.search)}
          value={text}
          onTextChange={setText}
          onSubmit={search.searchNow}
          onClearSearch={() => setText('')}
          containerStyle={styles.search}
        />
      }
      button={translate('common.confirmSelection', { count: own.all.length })}
      notSearched={translate(words.notSearched)}
      spinner="small"
      search={search}
      loadMore={search.loadMore}
      list={list}
      items={newer === 'loading' ? NONE : items}
      renderItem={renderRow}
      above={
        <>
          <OwnFoodRow
            picture={<Nut size={20} color={aeroTheme.colors.brandPrimary} />}
            prompt={translate(words.own)}
            placeholder={translate(words.ownName)}
            {...own.row}
            onAdd={() => choose(own.all)}
          />
          <AllergiesNotKnown />
        </>
      }
      canConfirm={own.all.length > 0}
      onConfirm={() => {
        // Stored before the move, since the preview reads its items from the store. Then the text
        // of the own row is reset.
        choose(own.all)
        own.row.onText(undefined)
        navigate(Routes.trackerPreview)
      }}
    />
  )
}

const styles = StyleSheet.create({ search: { paddingTop: 0, paddingLeft: 0, paddingRight: 0, paddingBottom: 8 } })
