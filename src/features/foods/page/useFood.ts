import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { selectFoodCard } from '@/content'
import { dataOf, useGetFoodQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { isContentKnown } from '@/model/allergens'
import {
  isOwnFood,
  type OpenedFood,
  OTHER_FOOD_ID_CONTENTFUL,
  ownFood,
  type PickedFood,
  storedIdOf,
} from '@/model/foods'
import type { FoodDetails } from '@/model/records'
import { useOpenedFood } from './useOpenedFood'

/** Without what changes while the page is asked for once more, which draws nothing. */
const selectFromResult = ({ currentData, error }: { currentData?: FoodDetails; error?: unknown }) => ({
  page: currentData,
  hasFailed: currentData === undefined && error !== undefined,
})

/**
 * The food on show: what its opener and earlier searches know of it, until its page has arrived. The picture stays the
 * one that it was opened with. The page is asked for once the food is drawn.
 */
export function useFood(params: OpenedFood, isDrawn: boolean) {
  const opening = useOpenedFood(params)
  const opened = dataOf(opening) ?? { id: OTHER_FOOD_ID_CONTENTFUL }
  const id = storedIdOf(opened)
  const isOwn = isOwnFood(opened)
  const card = useAppSelector(selectFoodCard(id))
  const { page, hasFailed, refetch } = useGetFoodQuery({ id }, { selectFromResult, skip: !isDrawn })

  useFocusEffect(
    useCallback(() => {
      if (isDrawn) refetch()
    }, [isDrawn, refetch]),
  )

  const facts = [page?.attributes, opened.attributes, card?.attributes].filter((one) => one != null)
  // Page and index know different things: either may lack the age or the list of allergens.
  const age = facts.find((attributes) => attributes.age)?.age
  const telling = facts.find((attributes) => isContentKnown({ attributes }))
  const image = isOwn ? undefined : [opened.image, card?.image, page?.image].find((one) => one?.sizes?.lg)
  const picture = image?.sizes?.lg
  const title = (isOwn && opened.title) || page?.title || opened.title || card?.title || ''
  return {
    opening,
    id,
    isOwn,
    title: opening.state === 'known' ? title : '',
    /** In all its sizes. */
    image: page?.image ?? image,
    picture,
    /** Also when it is known that there is none. */
    isPictureKnown: Boolean(isOwn || picture || page || hasFailed),
    // Nobody knows what is in a food that the parent typed in.
    attributes: isOwn ? undefined : facts[0] && { ...facts[0], age, ...(telling && { allergens: telling.allergens }) },
    categories: isOwn ? undefined : (page?.categories ?? opened.categories ?? card?.categories),
    isCustom: opened.isCustom,
    page,
    hasFailed,
    refetch,
  }
}

export type Food = ReturnType<typeof useFood>

/** The food on show, as other pages are opened with it. */
export const cardOf = ({ isCustom, id, title, image, categories, attributes }: Food): PickedFood =>
  isCustom ? ownFood(title) : { id, title, image, categories, attributes }
