/*
 * Turns typed text into foods and meals to buy: it waits for a pause, searches, and then runs the
 * meals through fill from useMealContents.
 */
import { useCallback, useMemo } from 'react'
import { useMealContents } from '@/common/recipes'
import { findFoodsAndMeals } from '@/content'
import { dataOf, type Known, useAnswer } from '@/core/rest'
import { useLanguage } from '@/i18n'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { useDebounce } from '@/ui'

const NOTHING: ShoppingListSelectedItem[] = []

/** Foods, then meals, found by what is typed, once the parent rests. */
export function useFoundToBuy(text: string) {
  const language = useLanguage()
  const rested = useDebounce(text, 500)
  // Its identity changes only with the rested text or the language, not with each keystroke.
  const find = useCallback(async (): Promise<ShoppingListSelectedItem[]> => {
    if (!rested.trim()) return NOTHING
    const { foods, meals } = await findFoodsAndMeals(rested, language)
    return [
      ...foods.map(({ id, title, image, categories, attributes }) => {
        return { id, title, type: 'food' as const, image, categories, attributes }
      }),
      ...meals.map(({ id, title, image, allergens }) => ({ id, title, type: 'recipe' as const, image, allergens })),
    ]
  }, [rested, language])
  const answer = useAnswer(find)
  const { fill, contents } = useMealContents(
    useMemo(() => (dataOf(answer) ?? NOTHING).flatMap((item) => (item.type === 'recipe' ? item : [])), [answer]),
  )
  const found = useMemo((): Known<ShoppingListSelectedItem[]> => {
    // Loading and failure pass through untouched, so the retry of a failed search still reaches
    // the page.
    if (answer.state !== 'known') return answer
    return { ...answer, data: answer.data.map((item) => (item.type === 'recipe' ? fill(item) : item)) }
  }, [answer, fill])
  // Until the text has rested for 500 ms, the answer belongs to an earlier text. Going from 'app'
  // to 'appl' therefore shows loading at once instead of the hits for 'app'.
  return { found: rested === text ? found : ({ state: 'loading' } as const), contents }
}
