/*
 * Offers what can be logged, in one of three variants that share `ItemPicker`. The type of the log
 * in the store picks the variant, so the log has to be begun before this screen opens. Foods and
 * meals come straight from the content search, while allergens come from the service and are
 * narrowed by the search.
 */
import { useMemo } from 'react'
import { toPicked, usePickedSearch } from '@/common/picking'
import { foodSearch, recipesSearch } from '@/content'
import { useGetAllergensQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { FoodCard, RecipeCard } from '@/model/records'
import { isFoundBy } from '@/model/texts'
import type { TrackerSelectedFood } from '../wizards/foodLog'
import { ItemPicker } from './ItemPicker'

/** What was eaten on the chosen day. */
export function SelectFoodsScreen() {
  const type = useAppSelector(({ trackerFoodLog }) => trackerFoodLog.type)
  if (type === 'meal') return <Meals />
  return type === 'allergen' ? <Allergens /> : <Foods />
}

/**
 * Drops the one entry with the reserved id before the cards become items to pick.
 */
const toFoods = (cards: readonly FoodCard[]) => cards.filter(({ id }) => id !== OTHER_FOOD_ID_CONTENTFUL).map(toPicked)

/**
 * A recipe without allergens gets an empty list, not a missing one, and `useAllergyMarks`
 * therefore judges it by that list.
 */
const toMeal = ({ id, title, image, allergens = [] }: RecipeCard): TrackerSelectedFood => ({
  id,
  title,
  image,
  allergens,
})

function Foods() {
  const search = usePickedSearch(foodSearch)
  const { list } = search
  const found = useMemo(() => (list.state === 'known' ? toFoods(list.data.results) : []), [list])
  return <ItemPicker kind="food" search={search} found={found} />
}

/** The service names the foods that count for an allergen. The search helps with other spellings of their titles. */
function Allergens() {
  const search = usePickedSearch(foodSearch)
  const { text, list } = search
  const { currentData: answer, error, refetch } = useGetAllergensQuery()
  const allergens = useMemo(() => toFoods(answer?.allergens.flatMap(({ items }) => items) ?? []), [answer])
  // A food stays when its title matches the typed text or when the search found its id. Until the
  // search has answered, the set is empty and the titles decide alone.
  const found = useMemo(() => {
    const ids = new Set(list.state === 'known' ? list.data.results.map(({ id }) => id) : [])
    return allergens.filter(({ id, title }) => ids.has(id) || isFoundBy(title, text))
  }, [allergens, list, text])
  // An answer outranks an error, so a failed repeat keeps the foods already in hand. The picker
  // gets this state, because a retry has to ask the service again and not the search.
  const state = answer ? 'known' : error ? 'failed' : 'loading'
  return <ItemPicker kind="allergen" search={search} found={found} list={{ state, retry: refetch }} />
}

function Meals() {
  const search = usePickedSearch(recipesSearch)
  const { list } = search
  const found = useMemo(() => (list.state === 'known' ? list.data.results.map(toMeal) : []), [list])
  return <ItemPicker kind="meal" search={search} found={found} />
}
