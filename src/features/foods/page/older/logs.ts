import { type LogsOf, useFoodHistory } from '@/common/logging/foodHistory'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { Known } from '@/core/rest'
import type { PickedFood } from '@/model/foods'

export type LogsOfFood = Known<ReturnType<LogsOf>>

export function useLogsOfFood(food: PickedFood): LogsOfFood {
  const history = useFoodHistory()
  return history.state === 'known' ? { state: 'known', data: history.data(food) } : history
}

/** The first log asks its questions one by one. Where nobody knows whether it is the first, the short form does for both. */
export function openLogForm(food: PickedFood, logs: LogsOfFood) {
  trackMixpanel(MIXPANEL_EVENTS.LogFood, { Food_Name: food.title.toLowerCase() || 'No food title' })
  const isFirst = logs.state === 'known' && logs.data.length === 0
  navigate(isFirst ? Routes.trackFoodAdd : Routes.trackFoodAddQuick, food)
}
