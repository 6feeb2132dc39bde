/*
 * Gives the chapter's meals to a card stack and decides what a press on a card opens. It also runs
 * the instructions on the first card: a touch on them or a move of the stack stores that the
 * parent has learnt, the stored flag makes the layer fade, and its `onGone` then removes it.
 */
import { useCallback, useState } from 'react'
import { hasDoneInstructiveSelector, setHasDoneInstructive } from '@/common/chapters'
import { openMeal } from '@/common/path'
import type { ChapterMeal } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { CardStack, useFrameWidth } from '@/ui'
import type { Opened } from '../chapter/ChapterSheets'
import { CarouselInstructions } from './CarouselInstructions'
import { CARD_HEIGHT, CarouselRecipeItem } from './CarouselRecipeItem'

/** What the cards behind the front one and the margins take of the screen's width. */
const BESIDE = 53

/**
 * A series and a meal could carry the same id; the prefix keeps their keys apart, as in "serie
 * abc" and "abc".
 */
const keyOfMeal = ({ sys, isFromSerie }: ChapterMeal) => `${isFromSerie ? 'serie ' : ''}${sys.id}`

interface LegacyRecipesDisplayProps {
  babyId: string
  recipes: readonly ChapterMeal[]
  onOpen: (opened: Opened) => void
}

/** The chapter's open meals as a stack of cards, among them the series of an allergen whose turn has come. */
export function LegacyRecipesDisplay({ babyId, recipes, onOpen }: LegacyRecipesDisplayProps) {
  const dispatch = useAppDispatch()
  const width = useFrameWidth() - BESIDE
  const isLearnt = useAppSelector(hasDoneInstructiveSelector)
  // Starts from the stored flag, so whoever has learnt before doesn't see the layer. It doesn't
  // follow the flag afterwards: the layer must stay mounted until it has faded.
  const [isExplained, setIsExplained] = useState(isLearnt)

  const learn = useCallback(() => {
    // Each move of the stack and each touch comes here, but once the flag is stored nothing more
    // is dispatched.
    if (!isLearnt) dispatch(setHasDoneInstructive({ identifier: babyId, value: true }))
  }, [dispatch, babyId, isLearnt])
  const open = useCallback(
    (meal: ChapterMeal) =>
      meal.isFromSerie ? onOpen({ sheet: 'offer', serie: meal }) : openMeal({ ...meal, isOfChapter: true }),
    [onOpen],
  )
  const openOptions = useCallback((meal: ChapterMeal) => onOpen({ sheet: 'meal', meal }), [onOpen])
  // Gets a new identity when the instructions change their state, which lets the stack draw the
  // first card again.
  const renderMeal = useCallback(
    (meal: ChapterMeal, index: number) => (
      <>
        <CarouselRecipeItem recipe={meal} onOpenRecipe={open} onOptions={openOptions} />
        {index === 0 && !isExplained && (
          <CarouselInstructions isLearnt={isLearnt} onTouch={learn} onGone={() => setIsExplained(true)} />
        )}
      </>
    ),
    [open, openOptions, isExplained, isLearnt, learn],
  )

  // Stands below the hooks, which have to run in the same order on every render.
  if (recipes.length === 0) return null
  return (
    <CardStack
      label={translate('tastara.homeScreen.myMeals')}
      items={recipes}
      keyOf={keyOfMeal}
      renderItem={renderMeal}
      width={width}
      height={CARD_HEIGHT}
      onSnapToItem={learn}
    />
  )
}
