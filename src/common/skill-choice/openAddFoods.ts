import { navigate, Routes } from '@/core/navigation'
import { store } from '@/core/store'
import { resetFoodsSelection } from './slice'

/** Begins a new choice of foods for a skill. */
export function openAddFoods(skillId: string): void {
  store.dispatch(resetFoodsSelection())
  navigate(Routes.foodsSelection, { screen: Routes.addFoods, params: { mode: 'DIFM', skillId } })
}
