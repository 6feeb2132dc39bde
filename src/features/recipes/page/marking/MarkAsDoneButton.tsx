import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useCookMeal } from '@/common/chapters'
import { MarkButton } from './MarkButton'

/** For a meal of the older path: it is logged, and may end the series of an allergen. */
export function MarkAsDoneButton({ recipeId }: { recipeId: string }) {
  const navigation = useNavigation()
  const cookMeal = useCookMeal()
  const [isDone, setIsDone] = useState(false)

  async function mark() {
    if (!(await cookMeal(recipeId))) return
    setIsDone(true)
    if (navigation.isFocused()) navigation.goBack()
  }

  return <MarkButton isRound label="guide.markAsCooked" isDone={isDone} onPress={mark} />
}
