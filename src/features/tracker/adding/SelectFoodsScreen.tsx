import { useMemo } from 'react'
import { useBabyAllergies } from '@/common/babies'
import { usePickedSearch } from '@/common/picking'
import { useMealMarks } from '@/common/recipes/useMealMarks'
import { foodSearch, recipesSearch } from '@/content'
import { dataOf, useGetAllergensQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { isMarkedAllergic } from '@/model/allergens'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { FoodCard } from '@/model/records'
import { plainText } from '@/model/texts'
import { ItemPicker } from './ItemPicker'

/** What was eaten on the chosen day. */
export function SelectFoodsScreen() {
  const type = useAppSelector(({ trackerFoodLog }) => trackerFoodLog.type)
  if (type === 'meal') return <Meals />
  return type === 'allergen' ? <Allergens /> : <Foods />
}

const withoutOther = (foods: readonly FoodCard[]) => foods.filter(({ id }) => id !== OTHER_FOOD_ID_CONTENTFUL)

function useFoodSearch() {
  const search = usePickedSearch(foodSearch)
  const { list } = search
  const found = useMemo(() => (list.state === 'known' ? withoutOther(list.data.results) : []), [list])
  const allergies = useBabyAllergies()
  const reactsTo = dataOf(allergies)
  return { search, found, allergies, isAllergic: (food: FoodCard) => isMarkedAllergic(food, reactsTo) }
}

function Foods() {
  return <ItemPicker type="food" {...useFoodSearch()} />
}

/** The service names the foods that count for an allergen. The search helps with other spellings of their names. */
function Allergens() {
  const { search, found, ...marks } = useFoodSearch()
  const { text, list } = search
  const { currentData, error, refetch } = useGetAllergensQuery()
  const allergens = useMemo(() => {
    const foods = withoutOther(currentData?.allergens.flatMap(({ items }) => items) ?? [])
    const isFound = new Set(found.map(({ id }) => id))
    const isWanted = ({ id, title }: FoodCard) => isFound.has(id) || plainText(title).includes(plainText(text))
    return [...new Map(foods.map((food) => [food.id, food])).values()].filter(isWanted)
  }, [currentData, found, text])
  const state = currentData ? 'known' : error ? 'failed' : 'loading'
  const newer = list.state === 'known' ? list.newer : undefined
  return (
    <ItemPicker type="allergen" {...marks} search={search} found={allergens} list={{ state, newer, retry: refetch }} />
  )
}

function Meals() {
  const search = usePickedSearch(recipesSearch)
  const { list } = search
  const found = useMemo(() => (list.state === 'known' ? list.data.results : []), [list])
  const { marksOf, allergies } = useMealMarks()
  return (
    <ItemPicker
      type="meal"
      search={search}
      found={found}
      allergies={allergies}
      isAllergic={(meal) => marksOf(meal).isBabyAllergic}
    />
  )
}
