import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { hasDoneInstructiveSelector, setHasDoneInstructive } from '@/common/chapters'
import { openMeal } from '@/common/path'
import type { ChapterMeal, OfferedSerie } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { CardStack, useFrameWidth } from '@/ui'
import { CarouselInstructions } from './CarouselInstructions'
import { CARD_HEIGHT, CarouselRecipeItem } from './CarouselRecipeItem'
import { RecipeMoreOptions } from './RecipeMoreOptions'

/** What the cards behind the front one and the margins take of the screen's width. */
const BESIDE = 53

const keyOfMeal = ({ sys, isFromSerie }: ChapterMeal) => `${isFromSerie ? 'serie ' : ''}${sys.id}`

interface LegacyRecipesDisplayProps {
  babyId: string
  recipes: readonly ChapterMeal[]
  onOpenSerie: (serie: OfferedSerie) => void
}

/** The chapter's open meals as a stack of cards, among them the series of an allergen whose turn has come. */
export function LegacyRecipesDisplay({ babyId, recipes, onOpenSerie }: LegacyRecipesDisplayProps) {
  const dispatch = useAppDispatch()
  const width = useFrameWidth() - BESIDE
  const isLearnt = useAppSelector(hasDoneInstructiveSelector)
  const [isExplained, setIsExplained] = useState(isLearnt)
  const [chosen, setChosen] = useState<ChapterMeal>()

  const learn = useCallback(() => {
    if (!isLearnt) dispatch(setHasDoneInstructive({ identifier: babyId, value: true }))
  }, [dispatch, babyId, isLearnt])
  const open = useCallback(
    (meal: ChapterMeal) => (meal.isFromSerie ? onOpenSerie(meal) : openMeal({ ...meal, isOfChapter: true })),
    [onOpenSerie],
  )
  const renderMeal = useCallback(
    (meal: ChapterMeal, index: number) => (
      <>
        <CarouselRecipeItem recipe={meal} onOpenRecipe={open} onOptions={setChosen} />
        {index === 0 && !isExplained && (
          <CarouselInstructions isLearnt={isLearnt} onTouch={learn} onGone={() => setIsExplained(true)} />
        )}
      </>
    ),
    [open, isExplained, isLearnt, learn],
  )

  if (recipes.length === 0) return null
  return (
    <View>
      <CardStack
        label={translate('tastara.homeScreen.myMeals')}
        items={recipes}
        keyOf={keyOfMeal}
        renderItem={renderMeal}
        width={width}
        height={CARD_HEIGHT}
        onSnapToItem={learn}
      />
      <RecipeMoreOptions babyId={babyId} recipe={chosen} onClose={() => setChosen(undefined)} />
    </View>
  )
}
