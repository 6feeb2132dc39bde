import { useMemo } from 'react'
import {
  answerOnly,
  dataOf,
  known,
  useGetAllRecipeLogsQuery,
  useGetLogsForBabyQuery,
  useGetNoteLogsByMonthQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { readFoodLogs, readMealLogs, sortIntoDays } from '@/model/logs'

/** The baby's whole history by days, sorted once for each answer. */
export function useLogs() {
  const babyId = useAppSelector(selectActiveBabyId)
  const foods = known(useGetLogsForBabyQuery(babyId, answerOnly()))
  const meals = known(useGetAllRecipeLogsQuery(babyId, answerOnly()))
  const foodAnswer = dataOf(foods)?.foods
  const mealAnswer = dataOf(meals)?.recipes
  return {
    foods,
    meals,
    foodDays: useMemo(() => sortIntoDays(readFoodLogs(foodAnswer ?? [])), [foodAnswer]),
    mealDays: useMemo(() => sortIntoDays(readMealLogs(mealAnswer ?? [])), [mealAnswer]),
  }
}

export type Logs = ReturnType<typeof useLogs>

/** The notes of a month that belong to its days and to no food. Blank ones say nothing. `month` is "yyyy-MM". */
export function useNotes(month: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  const notes = known(useGetNoteLogsByMonthQuery({ babyId, yearMonth: month }, answerOnly()))
  const answer = dataOf(notes)?.notes
  return {
    notes,
    noteDays: useMemo(() => sortIntoDays(answer?.filter(({ notes: text }) => text?.trim()) ?? []), [answer]),
  }
}
