/*
 * Picks the list that suits the type of the log and feeds it to the shared ItemPicker. Foods and
 * meals come straight from a search, while allergens are a fixed answer of the service that the
 * search narrows down. Each branch turns its records into the items that the log stores.
 */
import { useMemo } from 'react'
import { toPicked, usePickedSearch } from '@/common/picking'
import { foodSearch, recipesSearch } from '@/content'
import { useGetAllergensQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { FoodCard, RecipeCard } from '@/model/records'
import { isFoundBy } from '@/model/texts'
import type { TrackerSelectedFood } from '../wizards/chosenFoods'
import { ItemPicker } from './ItemPicker'
import { olderWizard } from './olderLog'

/** What was eaten on the chosen day. */
export function SelectFoodsScreen() {
  const { type } = useAppSelector(olderWizard.of)
  if (type === 'meal') return <Meals />
  return type === 'allergen' ? <Allergens /> : <Foods />
}

/**
 * The entry that stands for typed-in foods is no food to tick, so it is dropped before the cards
 * are converted.
 */
const toFoods = (cards: readonly FoodCard[]) => cards.filter(({ id }) => id !== OTHER_FOOD_ID_CONTENTFUL).map(toPicked)

/**
 * Contains is set even when a recipe has no allergens. An empty array is still truthy, and by it
 * ItemMark tells a meal from a food.
 */
const toMeal = ({ id, title, image, allergens = [] }: RecipeCard): TrackerSelectedFood => ({
  id,
  title,
  image,
  contains: allergens,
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
  const { text, isBlank, list } = search
  const { currentData: answer, error, refetch } = useGetAllergensQuery()
  const allergens = useMemo(() => toFoods(answer?.allergens.flatMap(({ items }) => items) ?? []), [answer])
  const found = useMemo(() => {
    // Results count just when they are known and nothing newer is pending, so ids found for an
    // earlier text do not let wrong foods in. Until then the titles alone decide.
    const isAnswered = list.state === 'known' && !list.newer
    const ids = new Set(isAnswered ? list.data.results.map(({ id }) => id) : [])
    return allergens.filter(({ id, title }) => ids.has(id) || isFoundBy(title, text))
  }, [allergens, list, text])
  // Before the allergens are there, their own loading or failure takes the place of the search's
  // state, and retry asks for them again.
  if (!answer) {
    const list = { state: error ? 'failed' : 'loading', retry: refetch } as const
    return <ItemPicker kind="allergen" search={search} found={found} list={list} />
  }
  // Without a search all of them stand there, whatever became of the last one.
  const newer = isBlank ? undefined : list.state === 'known' ? list.newer : list.state
  return (
    <ItemPicker kind="allergen" search={search} found={found} list={{ state: 'known', newer, retry: list.retry }} />
  )
}

function Meals() {
  const search = usePickedSearch(recipesSearch)
  const { list } = search
  const found = useMemo(() => (list.state === 'known' ? list.data.results.map(toMeal) : []), [list])
  return <ItemPicker kind="meal" search={search} found={found} />
}
