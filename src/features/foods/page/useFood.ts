import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { selectFoodCard } from '@/content'
import { known, useGetFoodQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { isOwnFood, type OpenedFood, openedFood, storedIdOf } from '@/model/foods'

/**
 * The food on show: what its opener and earlier searches know of it, until its page has arrived. The picture stays the
 * one that it was opened with.
 */
export function useFood(params: OpenedFood) {
  const opened = openedFood(params)
  const id = storedIdOf(opened)
  const isOwn = isOwnFood(opened)
  const card = useAppSelector(selectFoodCard(id))
  const answer = useGetFoodQuery({ id })
  const { currentData: page, refetch } = answer

  useFocusEffect(
    useCallback(() => {
      refetch()
    }, [refetch]),
  )

  const pictures = [opened.image, card?.image, page?.image]
  return {
    id,
    isOwn,
    title: (isOwn && opened.title) || page?.title || opened.title || card?.title || '',
    picture: isOwn ? undefined : pictures.map((image) => image?.sizes?.lg).find(Boolean),
    // Nobody knows what is in a food that the parent typed in.
    attributes: isOwn ? undefined : (page?.attributes ?? opened.attributes ?? card?.attributes),
    isCustom: opened.isCustom,
    page,
    hasFailed: known(answer).state === 'failed',
    refetch,
  }
}

export type Food = ReturnType<typeof useFood>
